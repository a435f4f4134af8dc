import { findOrder, payOrder, productOf } from '../topics/orders';
import type { World } from '../World';

const page = (content: string) => `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>Corvane Strike: payment</title>
  <style>
    body { margin: 0; min-height: 100vh; display: grid; place-content: center; text-align: center;
      font: 1.2rem system-ui, sans-serif; color: #d8f4ff; background: #0c1a2b; }
    button { font: inherit; font-weight: 700; padding: 0.6em 2em; border: 0; border-radius: 0.4em;
      color: #2b1a00; background: #ffc83d; cursor: pointer; }
  </style>
  ${content}
</html>`;

/** Where an order is paid: no money moves, the button is all it takes. */
export function payPage(world: World, code: string): string | undefined {
  const found = findOrder(world, code);
  if (!found) return undefined;
  const { overRecharge, price } = productOf(found.order);
  return page(
    found.order.paid
      ? `<h1>${overRecharge}</h1><p>Paid. You can go back to the game.</p>`
      : `<h1>${overRecharge}</h1>
  <form method="post" action="/pay"><button name="order" value="${found.order.code}">Pay $${price}</button></form>`,
  );
}

/** The button was pressed. */
export function pay(world: World, form: string): string | undefined {
  const code = new URLSearchParams(form).get('order') ?? '';
  payOrder(world, code);
  return payPage(world, code);
}

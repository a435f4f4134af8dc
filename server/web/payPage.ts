import { findOrder, payOrder, productOf } from '../topics/orders';
import type { World } from '../World';
import { page } from './page';

/** Where an order is paid: no money moves, the button is all it takes. */
export function payPage(world: World, code: string): string | undefined {
  const found = findOrder(world, code);
  if (!found) return undefined;
  const { overRecharge, price } = productOf(found.order);
  return page(
    'payment',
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

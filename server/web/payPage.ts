import { findOrder, payOrder, productOf } from '../topics/orders';
import type { World } from '../World';
import { page } from './page';
import { textsFor } from './texts';

/** Where an order is paid, in a language that the browser asks for: no money moves, the button is all it takes. */
export async function payPage(world: World, code: string, languages?: string): Promise<string | undefined> {
  const found = findOrder(world, code);
  if (!found) return undefined;
  const { language, texts } = await textsFor(languages);
  const { overRecharge, price } = productOf(found.order);
  const title = texts.payUI_title;
  const rest = found.order.paid
    ? `<p>${texts.googlePayOK}</p>`
    : `<form method="post" action="/pay">
    <button name="order" value="${found.order.code}">${texts.payUI_confirm} $${price}</button>
  </form>`;
  return page(
    title,
    `<main dir="auto"><h1>${title}</h1><p><bdi>${overRecharge}</bdi></p>${rest}</main>`,
    language,
  );
}

/** The button was pressed. */
export function pay(world: World, form: string, languages?: string): Promise<string | undefined> {
  const code = new URLSearchParams(form).get('order') ?? '';
  payOrder(world, code);
  return payPage(world, code, languages);
}

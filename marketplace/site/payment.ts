import { html, raw } from 'hono/html';
import type { Confirmation } from '../payments/records';
import { amountIn } from '../server/money';
import { style } from './page';

const look = html`<style>
  body { display: flex; flex-direction: column; justify-content: center; box-sizing: border-box; max-width: 420px; min-height: 100vh; text-align: center; }
  h1 { margin: 24px 0 8px; font-size: 24px; line-height: 32px; text-wrap: balance; }
  svg { align-self: center; }
  dl { display: grid; grid-template-columns: 1fr auto; gap: 12px; margin: 24px 0; padding: 16px; border-radius: 16px; background: #f7f8f9; text-align: left; }
  dt { color: #5d636a; }
  dd { margin: 0; font-weight: 700; text-align: right; }
  button { min-height: 52px; margin-top: 12px; border: 0; border-radius: 26px; color: #fff; background: #0078fa; font: 700 16px/24px Hanken, sans-serif; cursor: pointer; }
  button.refuse { color: #0078fa; background: #e5f1ff; }
  button:active, button:disabled { opacity: 0.6; }
  button:focus-visible { outline: 3px solid #004794; outline-offset: 2px; }
  #state { min-height: 24px; margin-top: 16px; color: #5d636a; }
</style>`;

/** Sends the choice, then loads the page again: by now it leads to the result. */
const choosing = `
  const state = document.getElementById('state');
  const buttons = document.querySelectorAll('button');
  const choose = async (confirmed) => {
    for (const button of buttons) button.disabled = true;
    state.textContent = 'Un instant…';
    try {
      const answer = await fetch(location.href, { method: 'POST', body: new URLSearchParams({ confirmed }) });
      if (!answer.ok) throw new Error(answer.status);
      location.replace(location.href);
    } catch {
      state.textContent = 'Pas de réponse de la banque. Réessayez.';
      for (const button of buttons) button.disabled = false;
    }
  };
  for (const button of buttons) button.addEventListener('click', () => choose(button.value));
`;

const inScript = (text: string) => JSON.stringify(text).replace(/</g, '\\u003c');

/** Posts the result to the app: through a phone's web view, or to the parent frame or the opener window. */
const telling = ({ outcome, origin }: Confirmation) => `
  const message = ${inScript(JSON.stringify(outcome))};
  const app = window.parent !== window ? window.parent : window.opener;
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
  else if (app) app.postMessage(message, ${inScript(origin ?? '/')});
`;

const document = (title: string, content: ReturnType<typeof html>) => html`<!doctype html>
<html lang="fr">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${title}</title>
  ${style}${look}
</head>
<body>${content}</body>
</html>`;

const shield = html`<svg width="64" height="64" viewBox="0 0 64 64" aria-hidden="true">
  <circle cx="32" cy="32" r="32" fill="#e5f1ff"/>
  <path d="M32 14l15 5v12c0 9-6 16-15 19-9-3-15-10-15-19V19z" fill="#0078fa"/>
  <path d="M25 32l5 5 9-10" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;

/** Where a bank asks its customer whether a payment is really theirs. */
export const paymentPage = ({ customer, amount, card, iban }: Confirmation) => {
  const title = iban
    ? 'Signer le mandat de prélèvement'
    : `Confirmer le paiement de ${amountIn(customer.country, amount)}`;
  return document(
    title,
    html`
  ${shield}
  <h1>${title}</h1>
  <dl>
    <dt>Marchand</dt><dd>Kavoro</dd>
    <dt>Moyen de paiement</dt><dd>${iban ?? (card ? `•••• ${card.card_number?.slice(-4)}` : 'PayPal')}</dd>
  </dl>
  <button value="true">Confirmer</button>
  ${!card && !iban && html`<button value="true">Payer en 4 fois ${amountIn(customer.country, amount / 4)}</button>`}
  <button value="false" class="refuse">Refuser</button>
  <p id="state" role="status"></p>
  <script>${raw(choosing)}</script>`,
  );
};

const over = html`${shield}<h1>Paiement terminé</h1><p>Vous pouvez revenir à l’application.</p>`;

export const paymentOver = document('Paiement terminé', over);

export const paymentResult = (confirmation: Confirmation) =>
  document('Paiement terminé', html`${over}<script>${raw(telling(confirmation))}</script>`);

import { Hono } from 'hono';
import { checkCard } from '../payments/cards';
import { conclude } from '../payments/payments';
import { answer, type Env, signedIn } from '../server/protocol';
import { paymentOver, paymentPage, paymentResult } from '../site/payment';

/** Where the app asks for the right to register a card. */
export const cardRegistration = new Hono<Env>().get('/mangopay/card_registration_data', (c) => {
  signedIn(c);
  const { id, accessKey, data } = c.var.database.provider.register();
  return answer(c, {
    mangopayConfig: {
      accessKey,
      cardRegistrationUrl: `${new URL(c.req.url).origin}/payment-provider/cards`,
      preregistrationData: data,
      registrationId: id,
    },
  });
});

const OTHER_NAME: Record<string, string> = { localhost: '127.0.0.1', '127.0.0.1': 'localhost' };

/** A real payment ends on another host than it began. For a phone on the network this server has only one name. */
const onAnotherHost = (address: string) => {
  const url = new URL(address);
  url.hostname = OTHER_NAME[url.hostname] ?? url.hostname;
  return url.origin + url.pathname;
};

/** The payment provider and the customer's bank: no part of the marketplace, so they know none of its headers. */
export const paymentProvider = new Hono<Env>()
  .post('/payment-provider/cards', async (c) => {
    const sent = await c.req.parseBody<Record<string, string>>();
    const { registrations } = c.var.database.provider;
    const registration = [...registrations.values()].find(
      ({ data, accessKey }) => data === sent.data && accessKey === sent.accessKeyRef,
    );
    if (!registration) return c.text('errorCode=001599');
    const checked = checkCard(sent.cardNumber ?? '', sent.cardExpirationDate ?? '', sent.cardCvx ?? '');
    if ('fault' in checked) return c.text(`errorCode=${checked.fault}`);
    registration.card = checked.card;
    return c.text(`data=${registration.data}`);
  })
  .post('/payment-provider/v2.01/:client/CardRegistrations/:id', async (c) => {
    const { registrations, cards } = c.var.database.provider;
    const id = c.req.param('id');
    const { RegistrationData } = await c.req.parseBody();
    const registration = registrations.get(id);
    if (!registration?.card || RegistrationData !== `data=${registration.data}`) {
      const errors = { RegistrationData: 'The value is not valid for this registration' };
      return c.json({ Message: 'One or several required parameters are missing or incorrect', errors }, 400);
    }
    registrations.delete(id);
    cards.set(id, registration.card);
    return c.json({ Id: id, ResultCode: '000000', ResultMessage: 'Success', Status: 'VALIDATED', CardId: id });
  })
  .get('/payments/:id', (c) => {
    const confirmation = c.var.database.confirmations.get(c.req.param('id'));
    if (confirmation?.outcome) return c.redirect(`${onAnotherHost(c.req.url)}/result`, 303);
    return c.html(confirmation ? paymentPage(confirmation) : paymentOver);
  })
  .get('/payments/:id/result', (c) => {
    const confirmation = c.var.database.confirmations.get(c.req.param('id'));
    return c.html(confirmation?.outcome ? paymentResult(confirmation) : paymentOver);
  })
  .post('/payments/:id', async (c) => {
    const confirmation = c.var.database.confirmations.get(c.req.param('id'));
    if (!confirmation) return c.notFound();
    return c.json(conclude(confirmation, (await c.req.parseBody()).confirmed === 'true'));
  });

import { bookFirst, choose, postAndWait, registerCard } from '../testing/testBooking';
import { testCustomer } from '../testing/testCustomer';

test('the three prices of an offer add up, with a promo code too, and the wallet pays its part', async () => {
  const customer = await testCustomer();
  const { ask, send } = customer;
  const [{ id }] = (await postAndWait(customer)).pending_offers;
  const check = (offer: Record<string, Record<string, number>>) => {
    for (const name of ['pricing_without_tax', 'pricing_with_tax', 'pricing_with_cesu']) {
      const { price, fees, taxes, wallet, fees_discount, cesu, voucher, total } = offer[name]!;
      expect(price! + fees! + taxes! - wallet! - fees_discount! - cesu! - voucher!).toBeCloseTo(total!, 5);
      expect(total).toBeGreaterThanOrEqual(0);
    }
  };
  const offer = await ask(`GET /offers/${id}`);
  check(offer);
  expect(offer.pricing_with_cesu.cesu).toBeGreaterThan(0);
  expect((await send(`PUT /offers/${id}/add_voucher`, { code: 'INCONNU' })).body.errors).toEqual([
    { code: expect.any(String) },
  ]);
  const reduced = await ask(`PUT /offers/${id}/add_voucher`, { code: 'bienvenue' });
  check(reduced);
  expect(reduced).toMatchObject({ voucher_code: 'BIENVENUE', pricing_without_tax: { voucher: 10 } });
  expect((await ask(`DELETE /offers/${id}/remove_voucher`)).voucher_code).toBeNull();

  const before = (await ask('GET /wallet')).wallet_amount;
  const { wallet, fees_discount } = offer.pricing_without_tax;
  const token = await registerCard(customer, '4242424242424242');
  await ask(`PUT /offers/${id}/accept`, { token, payment_method: 'visa_mastercard' });
  expect((await ask('GET /wallet')).wallet_amount).toBeCloseTo(before - wallet - fees_discount, 5);
});

test('a promo code works once, though two offers hold it', async () => {
  const customer = await testCustomer({});
  const { ask } = customer;
  const token = await registerCard(customer, '4242424242424242');
  const [first, second] = [await postAndWait(customer), await postAndWait(customer)].map(
    ({ pending_offers }) => pending_offers[0].id,
  );
  for (const id of [first, second]) await ask(`PUT /offers/${id}/add_voucher`, { code: 'BIENVENUE' });
  await ask(`PUT /offers/${first}/accept`, { token, payment_method: 'visa_mastercard' });
  expect(await ask(`GET /offers/${second}`)).toMatchObject({ voucher_code: null, pricing_without_tax: { voucher: 0 } });
  expect((await ask(`GET /offers/${first}`)).voucher_code).toBe('BIENVENUE');
});

test('a new jobber brings credit once', async () => {
  const customer = await testCustomer({});
  const { ask } = customer;
  const bookNewJobber = async () => (await bookFirst(customer, { private_jobber_id: 519 })).offer;
  const offers = [await bookNewJobber(), await bookNewJobber()];
  for (const { id, offer_badges } of offers) {
    expect(offer_badges).toContain('credit');
    await ask(`PUT /offers/${id}/pay`, { nb_hours: 0 });
  }
  expect((await ask('GET /wallet')).credited_wallet_amount).toBe(5);
  expect((await bookNewJobber()).offer_badges).not.toContain('credit');
});

test.each([
  [
    'confirmed',
    '4000000000003220',
    true,
    { status: 200, data: { job_id: expect.any(Number), inbox_id: expect.any(Number) } },
  ],
  ['refused', '4000000000003220', false, { status: 422, data: { must_reset_card: false } }],
  ['in need of a new card', '4000000000000069', true, { status: 422, data: { must_reset_card: true } }],
])("a payment on the bank's page is %s", async (_, cardNumber, confirmed, message) => {
  const customer = await testCustomer({});
  const { ask } = customer;
  const job = await postAndWait(customer);
  const token = await registerCard(customer, cardNumber);
  const path = `PUT /offers/${job.pending_offers[0].id}/accept`;
  const { secure_url, ...others } = await ask(path, { token, payment_method: 'visa_mastercard' });
  expect(others).toEqual({});
  expect(await (await customer.marketplace.request(secure_url)).text()).toMatch(/Confirmer le paiement de \d+,\d\d\s€/);
  expect((await ask(`GET /jobs/${job.id}`)).accepted_offers).toEqual([]);

  expect(await choose(customer, secure_url, confirmed)).toMatchObject(message);
  // A page that asks again is told the same, and nobody pays twice.
  expect(await choose(customer, secure_url, true)).toMatchObject(message);
  expect((await ask(`GET /jobs/${job.id}`)).accepted_offers).toHaveLength(message.status === 200 ? 1 : 0);
});

test("the bank's page can be made to fail, and tells its result from another host", async () => {
  const customer = await testCustomer({});
  const { ask, marketplace } = customer;
  const [{ id }] = (await postAndWait(customer)).pending_offers;
  const { secure_url } = await ask(`PUT /offers/${id}/accept`, { payment_method: 'paypal' });
  await customer.send('POST /stand-in/fail', { path: new URL(secure_url).pathname, status: 503 });
  expect((await marketplace.request(secure_url)).status).toBe(503);

  await choose(customer, secure_url, true);
  const result = (await marketplace.request(secure_url)).headers.get('Location')!;
  expect(new URL(result).host).not.toBe(new URL(secure_url).host);
  expect(await (await marketplace.request(result)).text()).toContain('job_id');
});

test('the requests that the stand-in notes hold no card', async () => {
  const customer = await testCustomer({});
  await registerCard(customer, '4242424242424242');
  const { body } = await customer.send('GET /stand-in/requests');
  expect(body.find(({ path }: { path: string }) => path === '/payment-provider/cards').fields).toMatchObject({
    cardNumber: '***',
    cardExpirationDate: '***',
    cardCvx: '***',
  });
});

test('cards that fail: at the provider, or when they should pay', async () => {
  const customer = await testCustomer({});
  expect(await registerCard(customer, '4242424242424241')).toBe('errorCode=02625');
  expect(await registerCard(customer, '4000000000000127')).toBe('errorCode=02627');
  const [{ id }] = (await postAndWait(customer)).pending_offers;
  const accept = (token?: string) =>
    customer.send(`PUT /offers/${id}/accept`, { token, payment_method: 'visa_mastercard' });
  expect((await accept()).body.errors).toEqual([{ token: expect.any(String) }]);
  expect(await accept(await registerCard(customer, '4000000000000002'))).toMatchObject({ status: 422 });
  expect(await customer.ask('GET /wallet/get_card')).toMatchObject({ card_number: null });
});

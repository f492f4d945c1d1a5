import { installWatchers } from './watchers.mjs';

/** The starts are timed as on a slow phone. */
const SLOWDOWN = 4;
const CUSTOMER = { email: 'camille@kavoro.test', password: 'kavoro2026' };
const LONG_LIST = 500;
const ROUNDS = 20;
/** A brisk swipe, past some thirty cards. */
const SCROLL = { distance: 12_000, pointsPerSecond: 1500 };
/** A customer looks at a screen before acting on it. */
const GLANCE = 1000;
const NEED = 'mon robinet fuit';
const MESSAGE = 'Bonjour, à lundi';

const button = (page, name) => page.getByRole('button', { name }).first();
const tab = (page, name) => page.getByRole('tab', { name });
const sum = (times) => times.reduce((total, time) => total + time, 0);
const result = (page) => page.evaluate(() => watch.result);

const repeated = (records, change) =>
  Array.from({ length: LONG_LIST }, (_, index) => change(records[index % records.length], 100_000 + index));

/** The fixed piece of work that the app's reactions are compared with. */
const sortRecords = () => {
  let names = [];
  for (let round = 0; round < 100; round++) {
    const records = Array.from({ length: 500 }, (_, index) => ({ id: (index * 7919) % 500, name: `record ${index}` }));
    records.sort((one, other) => one.id - other.id);
    names = records.map(({ id, name }) => ({ id, name: name.toUpperCase() }));
  }
  return names.length;
};

/** What the benchmark measures. Each function opens a page of its own and answers for one run. */
export const createMeasures = async (browser, { app, blank, marketplace }) => {
  const ask = async (path, { token, fields }) => {
    const response = await fetch(marketplace + path, {
      method: fields ? 'POST' : 'GET',
      headers: {
        'Api-token': 'stand-in',
        'Api-version': '42.0.0.0',
        'Content-Type': 'application/json',
        ...(token && { Authorization: `Token ${token}` }),
      },
      body: JSON.stringify(fields),
    });
    return (await response.json()).data;
  };
  const answerNext = (path, data) => ask('/stand-in/answer', { fields: { path, method: 'GET', data } });

  /** A page with nothing in its cache. */
  const onPage = async (storageState, measure, slowdown = 1) => {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'fr-FR', storageState });
    const page = await context.newPage();
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await page.addInitScript(installWatchers);
    try {
      return await measure(page, session);
    } finally {
      await context.close();
    }
  };

  /**
   * How many milliseconds the page's main thread computed for each of its tasks meanwhile.
   * By the clock they would take many times as long while other programs keep the processor busy.
   */
  const tasksDuring = async (page, act) => {
    await browser.startTracing(page, { categories: ['toplevel'] });
    await act();
    const { traceEvents } = JSON.parse(await browser.stopTracing());
    const threads = traceEvents
      .filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain')
      .map(({ pid, tid }) =>
        traceEvents
          .filter((event) => event.name === 'ThreadControllerImpl::RunTask' && event.pid === pid && event.tid === tid)
          .map(({ tdur = 0 }) => tdur / 1000),
      );
    // The browser keeps an idle page ready beside this one.
    return threads.sort((one, other) => sum(other) - sum(one))[0];
  };
  const workDuring = async (page, act) => sum(await tasksDuring(page, act));

  const { token } = await ask('/sessions', { fields: CUSTOMER });
  const { active_jobs: jobs } = await ask('/jobs', { token });
  const { discussions } = await ask('/discussions', { token });
  const chat = await ask(`/discussions/${discussions[0].id}`, { token });

  const visitor = { cookies: [], origins: [] };
  const signedIn = { origin: app, localStorage: [{ name: '@tornelo:token', value: JSON.stringify(token) }] };
  /** What an earlier visit has left on the device. */
  const customer = await onPage({ cookies: [], origins: [signedIn] }, async (page) => {
    await page.goto(app);
    await page.getByText('Mes rappels').waitFor();
    await page.waitForTimeout(GLANCE);
    return page.context().storageState();
  });

  const start = (storage, address, text) => () =>
    onPage(
      storage,
      async (page) => {
        await page.addInitScript(`watch.text(${JSON.stringify(text)})`);
        await page.goto(address);
        return result(page);
      },
      SLOWDOWN,
    );

  const type = async (page, field, text) => {
    await field.focus();
    await page.waitForTimeout(GLANCE);
    return workDuring(page, () => page.keyboard.type(text, { delay: 100 }));
  };

  const openMainScreens = async (page) => {
    const visit = async (opener, content) => {
      await opener.click();
      await content.waitFor();
      await page.goBack();
      await content.waitFor({ state: 'detached' });
    };
    await tab(page, 'Demandes').click();
    await visit(button(page, `Gérer ma demande, ${jobs[0].title}`), button(page, 'Trier'));
    await tab(page, 'Messagerie').click();
    await visit(button(page, chat.last_message.body), page.getByRole('textbox'));
    await tab(page, 'Compte').click();
    await visit(button(page, 'Demander un service'), page.getByRole('searchbox'));
    await tab(page, 'Accueil').click();
  };

  return {
    blank: start(visitor, blank, 'First'),
    welcome: start(visitor, app, 'Bienvenue sur Kavoro'),
    home: start(customer, app, 'Mes rappels'),

    fixedWork: () => onPage(visitor, (page) => workDuring(page, () => page.evaluate(sortRecords))),

    /** From the hours of a job request to its calendar, the heaviest of the usual steps. */
    step: () =>
      onPage(customer, async (page) => {
        await page.goto(`${app}/redirections/customer_app/5/1005`);
        await button(page, 'Suivant').focus();
        await page.waitForTimeout(GLANCE);
        await page.evaluate(() => watch.text('Quel jour vous convient le mieux'));
        return workDuring(page, async () => {
          await page.keyboard.press('Enter');
          await result(page);
        });
      }),

    search: () =>
      onPage(customer, async (page) => {
        await page.goto(app);
        await button(page, 'Demander un service').click();
        const work = await type(page, page.getByRole('searchbox'), NEED);
        await button(page, 'Changer un robinet').waitFor();
        return work;
      }),

    chat: () =>
      onPage(customer, async (page) => {
        const messages = repeated(chat.messages, (message, id) => ({ ...message, id }));
        await answerNext(`/discussions/${chat.id}`, { messages });
        await page.goto(`${app}/redirections/customer_app/3/${chat.id}`);
        await page.getByText(chat.last_message.body).nth(10).waitFor();
        return type(page, page.getByRole('textbox'), MESSAGE);
      }),

    scroll: () =>
      onPage(customer, async (page) => {
        await page.goto(app);
        const many = repeated(jobs, (job, id) => ({ ...job, id, title: `${job.title} ${id}` }));
        await answerNext('/jobs', { active_jobs: many });
        await tab(page, 'Demandes').click();
        const first = page.getByText(many[0].title);
        await first.waitFor();
        await page.waitForTimeout(GLANCE);
        const scroll = () => first.evaluate((card, how) => watch.scroll(card, how), SCROLL);
        return Math.max(...(await tasksDuring(page, scroll)));
      }),

    /** Megabytes in use after the first round and after the last. */
    memory: () =>
      onPage(customer, async (page, session) => {
        const used = async () => {
          await page.waitForTimeout(GLANCE);
          await session.send('HeapProfiler.collectGarbage');
          return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6;
        };
        await page.goto(app);
        await openMainScreens(page);
        const first = await used();
        for (let round = 1; round < ROUNDS; round++) await openMainScreens(page);
        return { first, last: await used() };
      }),
  };
};

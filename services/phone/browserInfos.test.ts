jest.mock('../platform/device', () => ({ userAgent: async () => 'phone' }));

test.each([
  ['fr-CH', 'fr-CH'],
  ['zh-Hans-FR', 'zh-FR'],
  ['en-GB-oxendict', 'en-GB'],
  ['fr', 'fr'],
  ['', undefined],
])('a bank is told the language of a phone in "%s" as "%s"', (tag, told) => {
  jest.doMock('@tornelo/tornelo-ui', () => ({ languageTag: () => tag }));
  jest.isolateModules(() => {
    expect(require('./browserInfos').BROWSER_INFOS.Language).toBe(told);
  });
});

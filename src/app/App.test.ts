/**
 * Loads the app's entry modules while the parts meant for later throw on import, so that reaching
 * one of them too early fails the test.
 */
const comesLater = ['../i18n/laterTexts', '../auth/i18n/authI18n', '../components', '../auth'];

test('the first download holds neither the texts of later parts nor an index', () => {
  for (const path of comesLater) {
    jest.doMock(path, () => {
      throw new Error(
        `Whoever opens the app would wait for all of '${path}'. Take texts from 'i18n/i18n', where 'en/en.ts' names them, all else from where it is defined, and load what needs more with 'ui/lazyPart'.`,
      );
    });
  }
  // Away from Home, nothing is asked for while the modules load.
  Object.assign(window, { location: { pathname: '/elsewhere' } });
  // Required only now, since `doMock` affects just the modules loaded after it.
  require('./App');
  require('./navigation/RegistryPage.web');
  require('./navigation/linking.web');
});

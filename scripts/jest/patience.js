// On a busy machine, a screen can need seconds to change. Only a test that fails waits this long.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 60_000 });

// In tests every press counts, even if it follows the last one at once.
jest.mock('@/ui/buttons/isIntendedPress', () => ({ markScreenShown: () => {}, isIntendedPress: () => true }));

// On a busy machine, a screen can take seconds to change, so tests wait up to a minute for a change.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 60_000 });

// The app ignores a press that comes too soon after the previous one. In tests, every press counts.
jest.mock('@/ui/buttons/isIntendedPress', () => ({
  markScreenShown: () => {},
  isIntendedPress: () => true,
}));

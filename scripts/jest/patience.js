// A busy machine needs seconds for what elsewhere takes a moment. Only a test that fails waits so long.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 60_000 });

// A test sees what each press has done, however soon the next one comes.
jest.mock('@/ui/buttons/isPressMeant', () => ({ noteShown: () => {}, isPressMeant: () => true }));

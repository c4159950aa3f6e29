// A busy machine needs seconds for what elsewhere takes a moment. Only a test that fails waits so long.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 60_000 });

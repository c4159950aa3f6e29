// On a busy machine, a screen can take seconds to change, so tests wait up to a minute for a change.
const { act, configure } = require('@testing-library/react-native');
configure({ asyncUtilTimeout: 60_000 });

// The end of an animation changes the screen, and may come between two steps of a test.
const { NativeAnimatedModule } = require('react-native').NativeModules;
const start = NativeAnimatedModule.startAnimatingNode;
NativeAnimatedModule.startAnimatingNode = (id, node, animation, onEnd) =>
  start(id, node, animation, (end) => act(() => onEnd(end)));

// The app ignores a press that comes too soon after the previous one. In tests, every press counts.
jest.mock('@/ui/buttons/isIntendedPress', () => ({
  markScreenShown: () => {},
  isIntendedPress: () => true,
}));

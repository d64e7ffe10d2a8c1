/**
 * Takes away what a test has drawn as soon as the test ends. The library does so only a moment later. On a slow machine
 * timers of the screen run out in between, and React warns of a change that no test has caused.
 */
const drawsScreens = expect.getState().testPath?.endsWith('.tsx');
if (drawsScreens) afterEach(jest.requireActual('@testing-library/react-native/pure').cleanupAsync);

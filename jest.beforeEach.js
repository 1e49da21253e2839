/* global beforeEach */
const { resetTurns } = require('./src/platform/windows/turns');
const { iphone } = require('./src/testing/iphoneWindows');

beforeEach(() => {
  resetTurns();
  Object.assign(iphone, { duration: 0, open: [], isMoving: false });
});

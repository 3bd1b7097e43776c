/** Sets the date, while the timers run on. `jest.setSystemTime` moves it, `jest.useRealTimers` ends it. */
export function fakeDate(now: number) {
  jest.useFakeTimers({
    now,
    doNotFake: [
      'setTimeout',
      'clearTimeout',
      'setInterval',
      'clearInterval',
      'setImmediate',
      'clearImmediate',
      'queueMicrotask',
      'nextTick',
      'performance',
    ],
  })
}

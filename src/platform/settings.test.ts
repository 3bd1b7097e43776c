test.each([
  ['development', 'http://192.168.1.20:8082/index.bundle?platform=ios', 'http://192.168.1.20:8082'],
  ['development', 'file:///Kivo.app/main.jsbundle', 'http://localhost:8081'],
  ['release', 'file:///Kivo.app/main.jsbundle', 'https://unset.invalid'],
  ['release', 'assets://index.android.bundle', 'https://unset.invalid'],
])('in %s, a bundle from %s looks for the local server at %s', (build, scriptURL, origin) => {
  jest.resetModules()
  require('react-native').NativeModules.SourceCode.getConstants = () => ({ scriptURL })
  Object.assign(globalThis, { __DEV__: build === 'development' })
  expect(require('./settings').localOrigin).toBe(origin)
})

afterEach(() => Object.assign(globalThis, { __DEV__: true }))

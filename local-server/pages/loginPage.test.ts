/*
 * Checks which addresses `ownPath` accepts as a way back from the sign-in page.
 */
import { ownPath } from './loginPage'

// URL parsing drops the tab, which leaves `//elsewhere.example`. `//here//elsewhere.example` has
// the expected origin and fails only for its path.
test.each([
  ['/app?showcase=page#end', '/app?showcase=page#end'],
  ['//elsewhere.example', undefined],
  ['/\\elsewhere.example', undefined],
  ['/\t/elsewhere.example', undefined],
  ['/.//elsewhere.example', undefined],
  ['//here//elsewhere.example', undefined],
  ['https://elsewhere.example/app', undefined],
  ['javascript:alert(1)', undefined],
  ['//[', undefined],
])('the sign-in page leads back from %j to %j', (address, path) => {
  expect(ownPath(address)).toBe(path)
})

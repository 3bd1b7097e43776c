import { optionsAt } from './screenOptions'

/** Whether the last of these routes is a page that fills the screen. */
function fillsScreen(...names: string[]) {
  const routes = names.map((name) => ({ key: `${name}-1`, name }))
  return optionsAt(routes.at(-1)!, routes, (name) => name === 'Sheet')?.presentation === 'fullScreenModal'
}

test('above an open sheet a page fills the screen, and stays so when the sheet closes below it', () => {
  expect(fillsScreen('Tabs', 'Page')).toBe(false)
  expect(fillsScreen('Tabs', 'Sheet', 'Page')).toBe(true)
  expect(fillsScreen('Tabs', 'Page')).toBe(true)
  expect(fillsScreen('Tabs', 'Page', 'Next')).toBe(true)
})

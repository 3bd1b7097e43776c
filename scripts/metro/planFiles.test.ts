/*
 * Plans invented apps of two countries and checks which modules share a file. A plan only names a
 * file for each module, so `planWithImports` turns it into a graph of files in the shape of the
 * module graph, and `reach` can walk either one. The last test looks for circles among the files
 * of a large tangled app.
 */
import { planFiles, reach } from './planFiles'

type Modules = Parameters<typeof planFiles>[0]
const countries = ['fr', 'be'].map((folder) => ({
  folder,
  app: `${folder} app`,
  signedOutScreens: [`${folder} login`],
  firstScreens: [`${folder} home`],
  preloaded: [],
  unseen: [],
  features: [],
}))

function planWithImports(modules: Modules, unseen: string[] = []) {
  const plan = planFiles(
    modules,
    'index',
    countries.map((country) => ({ ...country, unseen })),
  )
  const files: Modules = new Map([...plan.values()].map((file) => [file, { needs: [], lazy: [] }]))
  // A need within the same file is left out, as it would make that file seem to need itself.
  for (const [id, file] of plan)
    for (const need of modules.get(id)!.needs)
      if (plan.get(need) !== file) files.get(file)!.needs.push(plan.get(need)!)
  return { plan, files }
}

/** What each module needs, and after a bar what it imports later. */
const app = {
  index: 'react | fr app, be app',
  'fr app': 'react | fr login, fr home, fr claims, fr profile',
  'be app': 'react | be login, be home',
  'fr login': 'form',
  'be login': 'form',
  'fr home': 'tabs',
  'be home': 'tabs, camera',
  'fr claims': 'form, camera, charts',
  'fr profile': 'charts',
  form: 'react',
  react: '',
  tabs: '',
  camera: '',
  charts: '',
}

test.each(['fr login', 'fr home', 'be home', 'fr claims', 'fr profile'] as const)(
  '%s comes with what it needs and nothing else',
  (screen) => {
    const split = (names = '') => names.split(', ').filter(Boolean)
    const entries = Object.entries(app).map(([id, text]) => [id, text.split(' | ').map(split)] as const)
    const { plan, files } = planWithImports(
      new Map(entries.map(([id, [needs = [], lazy = []]]) => [id, { needs, lazy }])),
    )
    // For 'fr claims' this gives four files besides the start: its own, and those of form, charts
    // and camera. The camera has a file apart from 'be home', which needs it at its start, so the
    // French screen doesn't fetch the Belgian one.
    const fetched = reach(files, [plan.get(screen)!])
    const code = [...plan.keys()].filter((id) => fetched.has(plan.get(id)!) && plan.get(id) !== 'start')
    expect(code.sort()).toEqual([screen, ...split(app[screen])].sort())
  },
)

test('what works unseen comes as one file, once the first screens stand', () => {
  const modules: Modules = new Map(
    Object.entries({
      index: { needs: [], lazy: ['fr app', 'be app'] },
      'fr app': { needs: [], lazy: ['fr login', 'fr home', 'fr claims', 'fr steps', 'fr reports'] },
      'be app': { needs: [], lazy: ['be login', 'be home'] },
      ...Object.fromEntries(
        ['fr login', 'be login', 'be home', 'tabs', 'steps', 'days'].map((id) => [
          id,
          { needs: [], lazy: [] },
        ]),
      ),
      'fr home': { needs: ['tabs'], lazy: [] },
      'fr claims': { needs: ['days'], lazy: [] },
      'fr steps': { needs: ['steps'], lazy: [] },
      'fr reports': { needs: ['tabs', 'steps', 'days'], lazy: [] },
    }),
  )
  // The module days is also needed by the claims screen, but the check for `soon` comes before
  // those for later uses. The module tabs is needed at the start, which outranks both.
  const plan = planFiles(modules, 'index', [{ ...countries[0]!, unseen: ['fr reports'] }, countries[1]!])
  const fileOf = (id: string) => plan.get(id)
  expect(['fr reports', 'steps', 'days'].map(fileOf)).toEqual(Array(3).fill('soon: fr'))
  expect(fileOf('tabs')).toBe(fileOf('fr home'))
  expect(fileOf('fr claims')).toBe('later: fr claims')
})

test('however tangled the app is, no two files need each other', () => {
  // The fixed seed gives the same graph on each run. The first step is 7 * 48271 = 337897, which
  // leaves 1 when divided by 3.
  let seed = 7
  const pick = (below: number) => (seed = (seed * 48271) % 2147483647) % below
  const own = Array.from(
    { length: 300 },
    (_, index) => `/src/app ${index % 3}/dashboard/${index % 20}/${index}`,
  )
  const ids = [...Object.keys(app), ...own]
  // Picks start after the entry and the two apps, so no module imports those by chance, and end at
  // index 302 of 314 ids.
  const some = () => Array.from({ length: pick(3) }, () => ids[3 + pick(300)]!)
  const modules: Modules = new Map(ids.map((id) => [id, { needs: some(), lazy: some() }]))
  modules.get('index')!.lazy.push('fr app', 'be app')
  const { files } = planWithImports(modules, own.slice(7, 9))
  // A plan with one file for everything would pass the next check without proving anything.
  expect(files.size).toBeGreaterThan(20)
  expect([...files].filter(([file, { needs }]) => reach(files, needs).has(file))).toEqual([])
})

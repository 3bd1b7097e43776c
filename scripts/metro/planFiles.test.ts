import { planFiles } from './planFiles'

type Graph = Parameters<typeof planFiles>[0]
const part = (size: number, needs: number[] = [], lazy: number[] = []) => ({ size, needs, lazy })

const fetchedFor = (files: ReturnType<typeof planFiles>, target: number) =>
  files.filter(({ users }) => users.has(target)).flatMap(({ ids }) => ids)

test('a screen fetches neither what its country has loaded nor what only other screens share', () => {
  const [entry, country, signIn, claims, profile, shell, charts] = [0, 1, 2, 3, 4, 5, 6]
  const graph: Graph = new Map([
    [entry, part(1, [], [country])],
    [country, part(1, [shell], [signIn, claims, profile])],
    [signIn, part(1, [shell])],
    [claims, part(1, [shell, charts])],
    [profile, part(1, [charts])],
    [shell, part(90_000)],
    [charts, part(90_000)],
  ])
  const files = planFiles(graph, entry)
  expect(fetchedFor(files, signIn)).toEqual([signIn])
  expect(fetchedFor(files, claims).sort()).toEqual([claims, charts])
})

test('whichever way leads through a tangled app, no module is missing or sent twice', () => {
  let seed = 7
  const pick = (below: number) => (seed = (seed * 48271) % 2147483647) % below
  const some = (most: number) => Array.from({ length: pick(most + 1) }, () => 1 + pick(299))
  const graph: Graph = new Map([[0, part(1, [], some(9).concat(1, 2))]])
  for (let id = 1; id < 300; id++) graph.set(id, part(pick(20_000), some(2), some(2)))
  const files = planFiles(graph, 0)
  const handedOut = files.flatMap(({ ids }) => ids)
  expect(new Set(handedOut).size).toBe(handedOut.length)

  for (let visit = 0; visit < 200; visit++) {
    const loaded = new Set([0])
    const run = new Set([0])
    for (let step = 0; step < 8; step++) {
      const offered = [...run].flatMap((id) => graph.get(id)!.lazy)
      const target = offered[pick(offered.length)]!
      for (const id of fetchedFor(files, target)) loaded.add(id)
      run.add(target)
      for (const id of run) for (const need of graph.get(id)!.needs) run.add(need)
      expect([...run].filter((id) => !loaded.has(id))).toEqual([])
    }
  }
})

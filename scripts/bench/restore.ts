import '../lib/withoutPhone'
import { setFlagsFromString } from 'node:v8'
import { runInNewContext } from 'node:vm'
import { createSyncStoragePersister } from '@tanstack/query-sync-storage-persister'
import { dehydrate, QueryClient } from '@tanstack/react-query'
import { persistQueryClientRestore } from '@tanstack/react-query-persist-client'
import { persistQueries, type Store } from '../../src/api-sdk/core/cache/persister'
import { defaultConfig } from '../../src/api-sdk/core/cache/queries'
import { percentile, type Benchmark } from '../lib/slowBrowser'

const QUERIES = 500
const ROUNDS = 101
const busters = { defaultBuster: '1', queryBusters: [{ queryKey: ['dato', 'programs'], buster: '2' }] }

const careEvents = (seed: number) =>
  Array.from({ length: 34 }, (_, index) => ({
    id: seed * 100 + index,
    careDate: '2026-01-31',
    label: `Consultation ${seed}-${index} with a general practitioner`,
    amounts: { spent: 2500 + index, reimbursed: 2300 },
    status: 'paid',
  }))

// Cleared before each turn. Otherwise what one side leaves behind is cleared away in the other's time.
setFlagsFromString('--expose-gc')
const clearMemory = runInNewContext('gc') as () => void

// Both sides run in Node with the app's cache settings, and read from the same kind of disk: texts in a map.
const restore: Benchmark = async () => {
  const disk = new Map<string, string>()
  const store: Store = {
    keys: (prefix = '') => [...disk.keys()].filter((key) => key.startsWith(prefix)),
    getObject: (key) => JSON.parse(disk.get(key) ?? 'null'),
    setObject: (key, value) => void disk.set(key, JSON.stringify(value)),
    remove: (key) => void disk.delete(key),
  }
  const filled = new QueryClient(defaultConfig)
  const { stop } = persistQueries(filled, busters, store)
  for (let id = 0; id < QUERIES; id++) filled.setQueryData(['careEvents', { id }], careEvents(id))
  stop()

  const snapshot = JSON.stringify({ buster: '', timestamp: Date.now(), clientState: dehydrate(filled) })
  const persister = createSyncStoragePersister({
    storage: { getItem: () => snapshot, setItem() {}, removeItem() {} },
  })

  async function time(restoreInto: (client: QueryClient) => unknown) {
    clearMemory()
    const client = new QueryClient(defaultConfig)
    const start = performance.now()
    await restoreInto(client)
    const elapsed = performance.now() - start
    if (client.getQueryCache().getAll().length !== QUERIES) throw new Error('Some queries were not restored')
    return elapsed
  }

  const ours: number[] = []
  const stock: number[] = []
  // In turns, so that other work on the machine slows both alike.
  while (ours.length < ROUNDS) {
    ours.push(await time((client) => persistQueries(client, busters, store)))
    stock.push(await time((queryClient) => persistQueryClientRestore({ queryClient, persister })))
  }

  const [oursMs, stockMs] = [percentile(ours, 50), percentile(stock, 50)]
  const name = `Restoring ${QUERIES} queries`
  return [
    { name: `${name}: size`, value: [...disk.values()].join('').length / 1e6, unit: 'MB' },
    { name: `${name}: Kivo, median`, value: oursMs, unit: 'ms' },
    { name: `${name}: stock, median`, value: stockMs, unit: 'ms' },
    { name: `${name}: Kivo to stock`, value: oursMs / stockMs, unit: 'times', goal: 1.2 },
  ]
}
export default restore

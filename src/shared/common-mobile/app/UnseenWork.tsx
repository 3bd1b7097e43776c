import { useLoadedQuietly } from '@/foundation/useLoaded'
import { useCountryApp, type MemberStart } from './CountryApp'
import { useHasStartSettled } from './useHasStartSettled'

/** What the country's memberStart.ts calls `unseen`. A start asks nothing of it before its first screen stands. */
export function UnseenWork() {
  const load = useCountryApp().memberStart?.unseen
  return useHasStartSettled() && load && <Loaded load={load} />
}

function Loaded({ load }: { load: NonNullable<MemberStart['unseen']> }) {
  const work = useLoadedQuietly(load)
  return work && <work.default />
}

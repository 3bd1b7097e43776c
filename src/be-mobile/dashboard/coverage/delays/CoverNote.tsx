import type { BeDependent } from '@/api-sdk/be/records/family'
import { Alert } from '@/design-system'
import { CoverNotLoaded } from './CoverNotLoaded'
import { useCoverNote } from './useCoverNote'

/** Shows while the person's cover hasn't begun, and once it has ended. Without a person, only the family's counts. */
export function CoverNote({ person }: { person?: Pick<BeDependent, 'startDate'> }) {
  const note = useCoverNote(person)
  return note ? <Alert variant="warning" description={note} /> : <CoverNotLoaded />
}

import { formatStringList } from '@/foundation/strings'
import { InfoRow } from '@/shared/common-mobile/personal-info/InfoRow'
import { isCoveredUnderParent } from '../../../identity/family'
import { useOpen, useT } from '../../../typed'
import type { PersonProps } from '../WithPerson'
import { referentsFor } from './referents'

/** For a child without a number: the parents under whose numbers they are covered. */
export function ParentNumberRow({ person, family }: PersonProps) {
  const t = useT()
  const open = useOpen()
  const referents = referentsFor(person, family)
  if (!isCoveredUnderParent(person) || !referents.length) return null

  const names = referents.flatMap(({ name, isNoted }) => (isNoted ? name : []))
  return (
    <InfoRow
      label={t('app:beneficiaryProfileScreen.body.info.referentSsn')}
      value={formatStringList(names) || t('app:updateBeneficiaryProfileScreen.body.missing')}
      editLabel={names.length ? undefined : t('app:updateBeneficiaryProfileScreen.body.add')}
      onPressEdit={open('UpdateParentNumbers', { insuranceProfileId: person.insuranceProfileId })}
    />
  )
}

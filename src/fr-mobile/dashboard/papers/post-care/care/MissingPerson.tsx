import { useCurrentUserId } from '@/api-sdk/core'
import { OtherCase } from '@/shared/common-mobile/screens/OtherCase'
import { isMember } from '../../../../policy/isMember'
import { useT } from '../../../../typed'
import { useCareFacts } from '../useCareFacts'

/** The papers may be a newborn's. Their answer shows in a sheet, since the way back from the profile would drop the papers. */
export function MissingPerson() {
  const t = useT()
  const userId = useCurrentUserId()
  const { household, mayAddPeople } = useCareFacts()
  const holder = household.find(({ type }) => type === 'primary')
  if (!mayAddPeople && (!holder || isMember(holder, userId))) return null
  const texts = 'frShared:postCareActionsScreenV2.beneficiary.missing'
  return (
    <OtherCase
      question={t(`${texts}.question`)}
      answer={t(`${texts}.${mayAddPeople ? 'add' : 'ask'}`, { firstName: holder?.firstName })}
    />
  )
}

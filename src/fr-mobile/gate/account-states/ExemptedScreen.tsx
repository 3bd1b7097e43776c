import { useCurrentUserId } from '@/api-sdk/core'
import { useExemptionQuery } from '@/api-sdk/fr/insurance/exemptions'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { Emoji } from '@/design-system'
import { NewProof } from '../../dashboard/exemption/NewProof'
import { useContactUs } from '../../dashboard/help/support-chat/useContactUs'
import { useT } from '../../typed'
import { AccountState } from './AccountState'
import { INTERCOM_MESSAGE_TO_REONBOARD } from './reonboarding'
import { useMemberAndCompany } from './useMemberAndCompany'

export default function Exempted() {
  const t = useT()
  const contactUs = useContactUs()
  const { firstName, company } = useMemberAndCompany()
  const states = useUserStatesQuery(useCurrentUserId()).data
  const state = states?.find(({ type, isActive }) => type === 'exempted' && isActive)
  const endDate = state?.endDate
  const { data: exemption, refetch } = useExemptionQuery(state?.exemptionId)
  const lacksProof = exemption?.isMissingJustification || exemption?.hasJustificationExpired
  return (
    <AccountState
      picture={<Emoji visual={lacksProof ? '📎' : '👌'} size="size40" />}
      title={t('app:exemptedScreen.title', { firstName })}
      message={
        <>
          {t.rich(`app:exemptedScreen.${lacksProof ? 'newProof' : 'message'}`, {}, { company })}
          {endDate && ` ${t('onboarding:employeeStillCovered.exempted.until', { endDate })}`}
        </>
      }
      action={lacksProof && <NewProof {...exemption} onSent={refetch} />}
      question={t('app:exemptedScreen.join.title')}
      contactLabel={t('app:exemptedScreen.join.cta')}
      onContactPressed={() => contactUs({ page: 'exempted', initialMessage: INTERCOM_MESSAGE_TO_REONBOARD })}
    />
  )
}

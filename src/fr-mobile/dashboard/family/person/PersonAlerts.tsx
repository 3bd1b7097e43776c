import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesCurrentSettlementIban } from '@/api-sdk/fr/beneficiary/settlementIban'
import { useNotificationsQuery, useRemoveNotificationMutation } from '@/api-sdk/fr/insurance/notifications'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { Notification } from '@/api-sdk/fr/records/user'
import { Alert, Button } from '@/design-system'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { getSurcoDeclarationNotification } from '../../../notifications/notificationRules'
import { isMember } from '../../../policy/isMember'
import { mayBeInsuredElsewhereFirst } from '../../../policy/otherInsurer'
import { useOpen, useT } from '../../../typed'
import { InvalidIbanAlert } from '../../papers/post-care/iban/InvalidIbanAlert'
import type { PersonProps } from '../WithPerson'
import { TeletransmissionInfo } from './TeletransmissionInfo'

export function PersonAlerts({ person, family }: PersonProps) {
  const open = useOpen()
  const declaration = getSurcoDeclarationNotification(
    useNotificationsQuery().data?.filter((one) => one.insuranceProfileId === person.insuranceProfileId),
  )
  const ibans =
    useBeneficiariesCurrentSettlementIban(useCurrentUserId()).data?.beneficiariesCurrentSettlementIban
  return (
    <>
      {ibans?.[person.id]?.isSuspectedInvalid && (
        <InvalidIbanAlert ibanOwnerUserId={String(person.userId)} open={open} />
      )}
      <TeletransmissionInfo
        selectedBeneficiary={person}
        allBeneficiaries={family}
        question={
          // The notice may stay on file for a while after its answer.
          declaration && mayBeInsuredElsewhereFirst(person) ? (
            <SurcoDeclarationAlert notification={declaration} person={person} />
          ) : null
        }
      />
    </>
  )
}

function SurcoDeclarationAlert({
  notification,
  person,
}: {
  notification: Notification
  person: Beneficiary
}) {
  const t = useT()
  const open = useOpen()
  const isMe = isMember(person, useCurrentUserId())
  const { mutate: remove } = useRemoveNotificationMutation({
    onError: (error) => tellFailure(error, t('app:errorGeneric')),
  })
  return (
    <Alert
      color="grey"
      title={t(`app:beneficiaryProfileScreen.body.surco.alert.${isMe ? 'title' : 'titleSecondary'}`, {
        beneficiary: person.firstName,
      })}
      description={t('app:beneficiaryProfileScreen.body.surco.alert.paragraph')}
      onClose={() => remove(notification.id)}
    >
      <Button size="sm" onPress={open('SurcoDeclaration', { notification })}>
        {t('app:beneficiaryProfileScreen.body.surco.alert.cta')}
      </Button>
    </Alert>
  )
}

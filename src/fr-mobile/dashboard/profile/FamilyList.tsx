import { useCurrentUserId, type Id } from '@/api-sdk/core'
import type { TeletransmissionStatus } from '@/api-sdk/fr/enums/members'
import { useNotificationsQuery } from '@/api-sdk/fr/insurance/notifications'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useTeletransmissionStatusQuery } from '@/api-sdk/fr/insurance/teletransmission'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Card, getPlimsyForUser, ListItem, Text } from '@/design-system'
import { formatStringList, fullNameOf } from '@/foundation/strings'
import { useToday } from '@/foundation/today'
import { getOwnNumberDue, lacksNumber } from '../../identity/family'
import { isSurcoDeclarationNotificationActive } from '../../notifications/notificationRules'
import { getCoverPeriod } from '../../policy/coverPeriod'
import { isBeneficiaryActive } from '../../policy/enrollment'
import { isMember } from '../../policy/isMember'
import { teletransmissionStatusOf } from '../../policy/teletransmission/status'
import { mayEdit } from '../../policy/mayEdit'
import { isInsuredElsewhereFirst, mayBeInsuredElsewhereFirst } from '../../policy/otherInsurer'
import { teletransmissionStatusDisplay } from '../../policy/teletransmission/statusDisplay'
import { useOpen, useT } from '../../typed'
import { needsSupportToComeBack, useAskToComeBack, useJoiningFromStart } from '../family/adding/comeBack'
import { ProfileRow } from './ProfileRow'
import { useLeftBehind } from './useLeftBehind'

/** The member, the other adult, then the children from the oldest down. */
function inListOrder(family: Beneficiary[], userId: Id | null) {
  const rank = (one: Beneficiary) => (isMember(one, userId) ? 0 : one.type === 'child' ? 2 : 1)
  return [...family].sort(
    (a, b) => rank(a) - rank(b) || (a.birthDate ?? '9').localeCompare(b.birthDate ?? '9'),
  )
}

export function FamilyList({ family, mayAdd }: { family: Beneficiary[]; mayAdd: boolean }) {
  const userId = useCurrentUserId()
  const statuses = useTeletransmissionStatusQuery({ userId }).data
  const me = family.find((one) => isMember(one, userId))
  // Whoever has left the policy doesn't read there what the others have changed since, such as their phone number.
  const listed = me && !isBeneficiaryActive(me) ? [me] : family.filter(isBeneficiaryActive)
  return (
    <Card paddingVertical={4}>
      {inListOrder(listed, userId).map((one) => (
        <BeneficiaryListItem
          key={one.id}
          beneficiary={one}
          isUser={isMember(one, userId)}
          mayAddNumber={mayEdit(one, family, userId)}
          teletransmissionStatus={statuses?.[one.insuranceProfileId]?.status}
        />
      ))}
      {mayAdd && <AdditionRows />}
    </Card>
  )
}

const namesOf = (people: Beneficiary[]) => formatStringList(people.map(({ firstName }) => firstName ?? ''))

/** Apart from the list, since only whom they are shown to needs the former covers. */
function AdditionRows() {
  const t = useT()
  const open = useOpen()
  const askToComeBack = useAskToComeBack()
  // Later, nobody pays for their care since the former cover.
  const fromStart = useJoiningFromStart()
  const leftBehind = useLeftBehind().map(({ person }) => person)
  const forSupport = leftBehind.filter(needsSupportToComeBack)
  const toAdd = leftBehind.filter((person) => !forSupport.includes(person))
  return (
    <>
      {forSupport.length > 0 && (
        <ProfileRow
          icon="Mail"
          variant="action"
          title={t('app:userProfileTabScreen.body.listItem.comeBack.title', { names: namesOf(forSupport) })}
          subtitle={t(
            `app:userProfileTabScreen.body.listItem.comeBack.${fromStart ? 'fromStart' : 'later'}`,
            fromStart,
          )}
          subtitleColor="warning700"
          onPress={() => askToComeBack(forSupport)}
        />
      )}
      <ProfileRow
        icon="RoundedPlus"
        variant="action"
        title={t('app:userProfileTabScreen.body.listItem.addBeneficiary.title')}
        subtitle={
          toAdd.length > 0 &&
          t('app:userProfileTabScreen.body.listItem.addBeneficiary.leftBehind', { names: namesOf(toAdd) })
        }
        subtitleColor="warning700"
        subtitle2={
          toAdd.length > 0 &&
          fromStart &&
          t('app:userProfileTabScreen.body.listItem.addBeneficiary.fromStart', fromStart)
        }
        onPress={open('AddBeneficiary')}
      />
    </>
  )
}

interface RowProps {
  beneficiary: Beneficiary
  isUser: boolean
  mayAddNumber: boolean
  teletransmissionStatus?: TeletransmissionStatus
}

function BeneficiaryListItem({ beneficiary, isUser, mayAddNumber, teletransmissionStatus }: RowProps) {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const hasDeclaration = isSurcoDeclarationNotificationActive(useNotificationsQuery().data)
  const { insuranceProfileId, startDate } = beneficiary
  const { state } = getCoverPeriod(beneficiary, undefined, today)
  const policy = useUserPolicyQuery(useCurrentUserId()).data
  const { lastDay } = getCoverPeriod(policy, beneficiary, today)
  // After a job, the cover ends earlier with a new one.
  const isLatest = lastDay && lastDay !== getCoverPeriod(beneficiary).lastDay && !policy?.endDate

  function subtitle() {
    const warn = (text: string) => ({ subtitle: text, subtitleColor: 'warning700' }) as const
    if (mayBeInsuredElsewhereFirst(beneficiary) && hasDeclaration)
      return warn(t('app:userProfileTabScreen.body.listItem.beneficiary.surco.alert'))
    if (isInsuredElsewhereFirst(beneficiary))
      return warn(t('app:userProfileTabScreen.body.listItem.beneficiary.surco.message'))
    // Until the first day nothing is set up, and an earlier insurer's link is no fault.
    if (state === 'toCome')
      return { subtitle: t('app:userProfileTabScreen.body.listItem.beneficiary.start', { startDate }) }
    if (state === 'over') return undefined
    if (mayAddNumber && lacksNumber(beneficiary))
      return warn(t('app:userProfileTabScreen.body.listItem.beneficiary.missingNumber'))
    const dueBefore = mayAddNumber && getOwnNumberDue(beneficiary, today)
    if (dueBefore)
      return warn(t('app:userProfileTabScreen.body.listItem.beneficiary.dueNumber', { dueBefore }))
    const link = teletransmissionStatusOf(beneficiary, teletransmissionStatus)
    if (!link) return undefined
    const { label, color } = teletransmissionStatusDisplay(link, t)
    return {
      subtitle: `${t('app:userProfileTabScreen.body.listItem.beneficiary.teletransmission')} ${label.toLowerCase()}`,
      subtitleColor: `${color}700`,
    } as const
  }

  return (
    <ListItem
      title={
        <>
          {fullNameOf(beneficiary)}
          {isUser && (
            <Text color="grey700">{` ${t('app:userProfileTabScreen.body.listItem.beneficiary.you')}`}</Text>
          )}
        </>
      }
      {...subtitle()}
      subtitle2={
        lastDay ? (
          <Text size="size14" color="grey700">
            {t(`app:userProfileTabScreen.body.listItem.beneficiary.${isLatest ? 'endAtLatest' : 'end'}`, {
              endDate: lastDay,
            })}
          </Text>
        ) : null
      }
      decorProps={{ type: 'plimsy', ...getPlimsyForUser(beneficiary), size: 48 }}
      onPress={open('BeneficiaryProfile', { insuranceProfileId })}
    />
  )
}

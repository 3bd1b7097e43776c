import { useState } from 'react'
import type { Address } from '@/api-sdk/common/user'
import { BottomSheet, Paragraph } from '@/design-system'
import { formatNearDay, hasStarted } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import type { FamilyNews, JustAdded } from './feature'
import { useT } from './typed'

const TEXTS = 'userProfile:profile.addDependent.complete'

interface Props {
  /** The profile's route parameters. */
  news: FamilyNews | undefined
  partnerName?: string
  /** Where the new person's card goes, if they get one. */
  cardAddress?: Address | null
  /** The route's `setParams`. */
  onChange(news: FamilyNews): void
}

/** Tells that somebody was added or invited. When both happened, only the first is told. */
export function FamilyNotices({ news, partnerName, cardAddress, onChange }: Props) {
  const added = news?.childJustAdded ?? news?.partnerJustAdded
  const onClose = () =>
    onChange({ childJustAdded: undefined, partnerJustAdded: undefined, partnerJustInvited: undefined })
  return (
    <>
      <AddDependentCompleteModal {...{ added, cardAddress, onClose }} />
      <InvitedDependentCompleteModal
        visible={Boolean(news?.partnerJustInvited) && !added}
        {...{ partnerName, onClose }}
      />
    </>
  )
}

type AddedProps = Pick<Props, 'cardAddress'> & { added?: JustAdded; onClose(): void }

function AddDependentCompleteModal({ added, cardAddress, onClose }: AddedProps) {
  const t = useT()
  const today = useToday()
  // The sheet keeps its words while it slides away.
  const [person, setPerson] = useState(added)
  if (added && added !== person) setPerson(added)
  if (!person) return null

  const start = person.enrollmentStartDate
  const values = { context: person.sex, dependentName: person.firstName }
  const title =
    start && !hasStarted(start, today)
      ? t(`${TEXTS}.titleCoverageInFuture`, { ...values, coverageDayMonth: formatNearDay(start) })
      : t(`${TEXTS}.title`, values)
  const fullAddress = cardAddress && `${cardAddress.street}, ${cardAddress.postalCode} ${cardAddress.city}`
  return (
    <BottomSheet.Modal visible={Boolean(added)} closeButton="close" emojis={['🥳']} {...{ title, onClose }}>
      <Paragraph size="size16">
        {t(`${TEXTS}.success`, values)}
        {fullAddress ? ` ${t(`${TEXTS}.cardDeliveryComment`, { ...values, fullAddress })}` : null}
      </Paragraph>
    </BottomSheet.Modal>
  )
}

type InvitedProps = Pick<Props, 'partnerName'> & { visible: boolean; onClose(): void }

function InvitedDependentCompleteModal({ partnerName = '', ...sheet }: InvitedProps) {
  const t = useT()
  return (
    <BottomSheet.Modal
      {...sheet}
      closeButton="close"
      emojis={['🥳']}
      title={t('userProfile:profile.inviteDependent.invited.title')}
    >
      <Paragraph size="size16">
        {t('userProfile:profile.inviteDependent.invited.line1', { partnerName })}
      </Paragraph>
    </BottomSheet.Modal>
  )
}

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

const addedIn = (news: FamilyNews | undefined) => news?.childJustAdded ?? news?.partnerJustAdded

/** Tells that somebody was added or invited, and at which address, so that a slip in it is seen. */
export function FamilyNotices({ news, partnerName = '', cardAddress, onChange }: Props) {
  const t = useT()
  // The sheets keep their words while they slide away.
  const [told, setTold] = useState<FamilyNews>()
  const isNews = Boolean(addedIn(news) || news?.partnerJustInvited)
  if (isNews && news !== told) setTold(news)

  const person = addedIn(told)
  const email = told?.partnerJustInvited
  const invitation = email
    ? t('userProfile:profile.inviteDependent.invited.line1', { partnerName, email })
    : ''
  const onClose = () =>
    onChange({ childJustAdded: undefined, partnerJustAdded: undefined, partnerJustInvited: undefined })
  return person ? (
    <AddDependentCompleteModal visible={isNews} {...{ person, cardAddress, invitation, onClose }} />
  ) : (
    <BottomSheet.Modal
      visible={isNews}
      closeButton="close"
      emojis={['🥳']}
      title={t('userProfile:profile.inviteDependent.invited.title')}
      onClose={onClose}
    >
      <Paragraph size="size16">{invitation}</Paragraph>
    </BottomSheet.Modal>
  )
}

interface AddedProps extends Pick<Props, 'cardAddress'> {
  visible: boolean
  person: JustAdded
  invitation: string
  onClose(): void
}

function AddDependentCompleteModal({ person, cardAddress, invitation, ...sheet }: AddedProps) {
  const t = useT()
  const today = useToday()
  const start = person.enrollmentStartDate
  const values = { context: person.sex, dependentName: person.firstName }
  const title =
    start && !hasStarted(start, today)
      ? t(`${TEXTS}.titleCoverageInFuture`, { ...values, coverageDayMonth: formatNearDay(start) })
      : t(`${TEXTS}.title`, values)
  const fullAddress =
    cardAddress?.street && `${cardAddress.street}, ${cardAddress.postalCode} ${cardAddress.city}`
  return (
    <BottomSheet.Modal {...sheet} closeButton="close" emojis={['🥳']} title={title}>
      <Paragraph size="size16">
        {t(`${TEXTS}.success`, values)}
        {fullAddress ? ` ${t(`${TEXTS}.cardDeliveryComment`, { ...values, fullAddress })}` : null}
      </Paragraph>
      {invitation ? <Paragraph size="size16">{invitation}</Paragraph> : null}
    </BottomSheet.Modal>
  )
}

/*
 * Lays out the facts of an offer below one another: the expert, the kind of session and its
 * length, the start, the person it is for and the price. It keeps no state and leaves out the
 * blocks for which nothing is given. The length is worked out once and serves both the duration
 * text and the price, so the two can't disagree.
 */
import type { SessionExpert } from '@/api-sdk/clinic/bookingRecords'
import { HeadingNext, HStack, Text, VStack } from '@/design-system'
import { formatDayTime } from '@/foundation/dates'
import { fullNameOf } from '@/foundation/strings'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../typed'
import { getSessionTypeName } from '../labels'
import type { ChosenSlot } from '../routes'
import { useBookingConfiguration } from '../BookingConfiguration'
import { dayTimeAtHome } from '../timeZone'
import { ExpertAvatar } from './ExpertAvatar'
import { minutesOf } from './minutesOf'
import { PriceFact } from './PriceFact'
import { SummaryFact } from './SummaryFact'

/**
 * The person is declared anew with nothing but nullable names, so the member's own record fits
 * here as well as the one that comes with a chosen slot.
 */
interface Props extends Omit<ChosenSlot, 'medicalAdminId' | 'bookedForUser'> {
  bookedForUser?: { firstName?: string | null; lastName?: string | null } | null
  /**
   * Null and undefined both drop the block with the avatar, while the other facts still show.
   */
  expertInfo: SessionExpert | null | undefined
  /**
   * Left out, it counts as false, and then PriceFact isn't mounted and asks for no pricing.
   */
  showPrice?: boolean
  /** Opens the professional's profile. */
  onOpenProfile?(): void
}

/** With whom, what, when, for whom and at what price. */
export function BookingSummary(props: Props) {
  const { sessionType, availability, bookedForUser, expertInfo, showPrice, onOpenProfile } = props
  const t = useT()
  const sessionDuration = minutesOf(availability)
  // An expert may list several professions, of which the first is shown; with none the line is
  // dropped.
  const profession = expertInfo?.professions?.[0]
  const { homeOffset } = useBookingConfiguration()
  // When this comes back empty, the calendar fact shows the date without a second line.
  const atHome = dayTimeAtHome(availability.startDate, homeOffset)
  // The comparison with undefined matters, since an offset of 0 is a set offset too and must
  // choose the overseas text.
  const clock = homeOffset === undefined ? 'atHome' : 'overseas'
  return (
    <VStack gap="$px20">
      {expertInfo && (
        <HStack gap="$px16" sx={{ alignItems: 'center' }}>
          <ExpertAvatar expert={expertInfo} size="size60" />
          <VStack sx={{ flex: 1 }}>
            <HeadingNext level="h2" size="sm">
              {expertInfo.fullName}
            </HeadingNext>
            {profession ? <Text color="grey700">{profession}</Text> : null}
            {onOpenProfile && (
              <Text size="size14">
                <InlineLink onPress={onOpenProfile}>
                  {t('medicalChat:mobileClinicBooking.summary.seeProfile')}
                </InlineLink>
              </Text>
            )}
          </VStack>
        </HStack>
      )}
      <SummaryFact icon="VideoOn" title={getSessionTypeName(sessionType, t)}>
        <Text color="grey700">
          {t('medicalChat:mobileClinicBooking.summary.duration', { minutes: sessionDuration })}
        </Text>
      </SummaryFact>
      <SummaryFact icon="Calendar" title={formatDayTime(availability.startDate, 'weekdayDate')}>
        {atHome && (
          <Text color="grey700">
            {t(`medicalChat:mobileClinicBooking.summary.${clock}`, { day: atHome })}
          </Text>
        )}
      </SummaryFact>
      {bookedForUser?.firstName ? (
        <SummaryFact
          icon="Profile"
          title={t('medicalChat:mobileClinicBooking.summary.bookedFor', {
            name: fullNameOf(bookedForUser),
          })}
        />
      ) : null}
      {showPrice && (
        <PriceFact
          sessionType={sessionType}
          sessionDuration={sessionDuration}
          start={availability.startDate}
        />
      )}
    </VStack>
  )
}

import { Avatar, BaseText, capitalizeFirst, HStack, Icon, VStack, type IconName } from '@/design-system'
import { formatDayTime } from '@/foundation/dates'
import { portraitUri } from '../../portraitUri'
import { useT, type ClinicT } from '../../typed'
import { getSessionTypeName, isConsultationSession } from '../labels'
import type { Session } from './Session'

function kindOf({ sessionType, expert }: Session, t: ClinicT) {
  if (sessionType === 'orientation') return t('medicalChat:mobileClinicBooking.sessions.orientation')
  if (sessionType === 'therapy') return t('medicalChat:mobileClinicBooking.sessions.psychology')
  return (isConsultationSession(sessionType) && expert.professions?.[0]) || getSessionTypeName(sessionType, t)
}

/** What both cards say: the kind, for whom, when, and with whom. */
export function SessionFacts({ session }: { session: Session }) {
  const t = useT()
  const { expert, bookedForUser } = session
  const picture = portraitUri(expert)
  const forWhom =
    bookedForUser &&
    t('medicalChat:mobileClinicBooking.sessions.bookingFor', { firstName: bookedForUser.firstName })
  return (
    <HStack gap="$px12" sx={{ alignItems: 'center' }}>
      {picture ? <Avatar size="size60" imageURL={picture} /> : null}
      <VStack gap="$px4" sx={{ flex: 1 }}>
        <BaseText size="size14" color="grey700">
          {[kindOf(session, t), forWhom].filter(Boolean).join(' ')}
        </BaseText>
        <BaseText weight="medium">{capitalizeFirst(formatDayTime(session.startsAt))}</BaseText>
        <HStack sx={{ flexWrap: 'wrap', columnGap: '$px12', rowGap: '$px4' }}>
          <Fact icon="Profile" text={expert.fullName} />
          <Fact icon="VideoOn" text={t('medicalChat:mobileClinicBooking.sessions.videoSession')} />
        </HStack>
      </VStack>
    </HStack>
  )
}

function Fact({ icon, text }: { icon: IconName; text: string }) {
  return (
    <HStack gap="$px4" sx={{ alignItems: 'center', maxWidth: '100%' }}>
      <Icon visual={icon} size="size16" color="grey700" />
      <BaseText size="size14" color="grey700" numberOfLines={2} sx={{ flexShrink: 1 }}>
        {text}
      </BaseText>
    </HStack>
  )
}

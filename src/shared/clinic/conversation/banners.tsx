import type { ConversationSpecialtyAvailability, MedicalAdmin } from '@/api-sdk/clinic/records'
import { Box, Icon, PressArea, Text, type Color, type IconName, type Sx } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { getMedicalAdminShortName, getMedicalAdminSpecialty, readGender } from '../team/names'
import { useT } from '../typed'
import { isAway } from './professional'

const looks = {
  closed: { ground: 'action500', icon: 'white', text: 'white' },
  busy: { ground: 'warning700HighContrast', icon: 'white', text: 'white' },
  away: { ground: 'warning50', icon: 'warning700HighContrast', text: 'grey900' },
} satisfies Record<string, Record<string, Color>>

const row: Sx = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: '$px12',
  paddingHorizontal: '$px16',
  paddingVertical: '$px12',
}

function Banner({
  look,
  visual,
  children,
}: {
  look: keyof typeof looks
  visual: IconName
  children: string
}) {
  const { ground, icon, text } = looks[look]
  return (
    <Box role="status" sx={{ ...row, backgroundColor: ground }}>
      <Icon visual={visual} color={icon} />
      <Text size="size14" weight="medium" color={text} sx={{ flex: 1 }}>
        {children}
      </Text>
    </Box>
  )
}

/** Why answers are slow just now: nobody is there, or else the team is busy. */
export interface SlowAnswers {
  isUnavailable: boolean
  unavailableText: string
}

function MedicalChatAvailabilityBanner({ isUnavailable, unavailableText }: SlowAnswers) {
  const t = useT()
  return (
    <Banner look={isUnavailable ? 'closed' : 'busy'} visual="Time">
      {isUnavailable ? unavailableText : t('medicalChat:conversation.chatIsBusy')}
    </Banner>
  )
}

function MedicalChatUnavailableSpecialtyBanner({ returnDate }: { returnDate?: string | null }) {
  const t = useT()
  const date = formatDay(returnDate, 'weekday')
  return (
    <Banner look="closed" visual="Warning">
      {date
        ? t('medicalChat:conversation.unavailableSpecialtyWithReturnDate', { date })
        : t('medicalChat:conversation.unavailableSpecialty')}
    </Banner>
  )
}

function MedicalChatMedicalAdminOnLeaveBanner({ medicalAdmin }: { medicalAdmin: MedicalAdmin }) {
  const t = useT()
  const { medicalSpecialty, gender, user } = medicalAdmin
  const values = {
    medicalAdminName: getMedicalAdminShortName(medicalAdmin, t),
    specialtyName: getMedicalAdminSpecialty({ medicalSpecialty }, t).toLowerCase(),
    medicalAdminGender: readGender(gender) ?? 'M',
  }
  return (
    <Banner look="away" visual="Time">
      {user?.isDeleted
        ? t('medicalChat:conversation.professionnalLeft', values)
        : t('medicalChat:conversation.professionnalOnLeave', values)}
    </Banner>
  )
}

/** It stands below any other banner, by day and by night: nobody knows beforehand what will be written here. */
export const UrgentHelp = ({ children, onPress }: { children: string; onPress?(): void }) => (
  <PressArea onPress={onPress} sx={{ ...row, backgroundColor: 'grey50' }}>
    <Icon visual="Phone" color="action700" />
    <Text size="size14" weight="medium" color="action700" sx={{ flex: 1 }}>
      {children}
    </Text>
  </PressArea>
)

interface Props {
  availability?: Pick<ConversationSpecialtyAvailability, 'isAvailable' | 'returnDate'>
  professional?: MedicalAdmin
  slowAnswers?: SlowAnswers
}

/**
 * One banner at most. While nobody is there, no colleague answers for who is away either, and the banner says whom to
 * call in an emergency.
 */
export function ConversationBanner({ availability, professional, slowAnswers }: Props) {
  if (availability && !availability.isAvailable)
    return <MedicalChatUnavailableSpecialtyBanner returnDate={availability.returnDate} />
  if (slowAnswers) return <MedicalChatAvailabilityBanner {...slowAnswers} />
  if (professional && isAway(professional))
    return <MedicalChatMedicalAdminOnLeaveBanner medicalAdmin={professional} />
  return null
}

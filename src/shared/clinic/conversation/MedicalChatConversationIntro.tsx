import type { ReactNode } from 'react'
import type { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Avatar, AvatarGroup, Box, Button, Icon, Text, VStack } from '@/design-system'
import { useCountry } from '@/shared/common-mobile/country/CountryProvider'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { portraitUri } from '../portraitUri'
import type { CustomIntro } from '../routes'
import { getConversationSpecialtyName, getMedicalAdminName, getTimeToAnswer } from '../team/names'
import { useT } from '../typed'
import { isAway } from './professional'

interface Props {
  specialty?: MedicalConversationSpecialty
  medicalAdmins: MedicalAdmin[]
  /** Where a professional wrote first, the one who has the conversation stands for the team. */
  coach?: MedicalAdmin
  customIntro?: CustomIntro
  /** Nobody answers for now, so nothing asks for a message or promises an answer. */
  isSilent?: boolean
  onButtonPress?(): void
}

export function MedicalChatConversationIntro({ customIntro, onButtonPress, ...standard }: Props) {
  const { trackEvent } = useTracking()
  if (!customIntro) return <TeamIntro {...standard} />

  const { paragraph, button, trackingEvent } = customIntro.content
  function press() {
    if (trackingEvent) trackEvent({ name: 'button_clicked', properties: { name: trackingEvent } })
    onButtonPress?.()
  }
  return (
    <Intro
      picture={<Icon visual={customIntro.visual} size="size48" color="action500" />}
      title={customIntro.title}
      paragraph={standard.isSilent ? '' : paragraph}
    >
      {button ? (
        <Button size="sm" variant="secondary" onPress={press} sx={{ marginTop: '$px8' }}>
          {button}
        </Button>
      ) : null}
    </Intro>
  )
}

function TeamIntro({ specialty, medicalAdmins, coach, isSilent }: Props) {
  const t = useT()
  const { country } = useCountry()
  const coachName = coach && getMedicalAdminName(coach, t)
  const medicalAdminName = coach && isAway(coach) ? undefined : coachName
  const team = coach
    ? [coach]
    : medicalAdmins.filter((one) => one.defaultConversationSpecialty === specialty && !one.user?.isDeleted)
  const portraits = team.flatMap((one) => portraitUri(one) || [])
  return (
    <Intro
      picture={
        <AvatarGroup size="size60" fallback={<Avatar emoji="🩺" backgroundColor="action50" />}>
          {portraits.slice(0, 2).map((uri) => (
            <Avatar key={uri} imageURL={uri} />
          ))}
        </AvatarGroup>
      }
      title={coachName ?? getConversationSpecialtyName(specialty, t)}
      paragraph={
        isSilent ? '' : getTimeToAnswer({ conversationSpecialty: specialty, country, medicalAdminName }, t)
      }
    >
      <Box sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px4', marginTop: '$px4' }}>
        <Icon visual="Lock" size="size16" color="grey700" />
        <Text size="size14" color="grey700" sx={{ flexShrink: 1 }}>
          {t('medicalChat:conversationIntro.encrypted')}
        </Text>
      </Box>
    </Intro>
  )
}

function Intro(props: { picture: ReactNode; title: string; paragraph: string; children: ReactNode }) {
  return (
    <VStack gap="$px4" sx={{ alignItems: 'center', paddingHorizontal: '$px16', paddingVertical: '$px24' }}>
      {props.picture}
      <Text size="size18" weight="medium" textAlign="center" sx={{ marginTop: '$px8' }}>
        {props.title}
      </Text>
      {props.paragraph ? (
        <Text size="size14" color="grey700" textAlign="center">
          {props.paragraph}
        </Text>
      ) : null}
      {props.children}
    </VStack>
  )
}

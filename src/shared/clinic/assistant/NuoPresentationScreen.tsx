import { A, Avatar, Box, HeadingNext, HStack, LoadingPage, Screen, Text, VStack } from '@/design-system'
import { useClinicConfigurationContext } from '../ClinicConfiguration'
import type { ClinicScreen } from '../typed'
import { MedicalTeamPicture } from './MedicalTeamPicture'
import { NUO_AVATAR } from './nuo'
import { Testimonies } from './Testimonies'
import { useAssistantT, type AssistantT } from './useAssistantT'

const SKILLS = [
  ['questions', '💬'],
  ['advice', '💡'],
  ['handover', '🩺'],
] as const

function Presentation({ t }: { t: AssistantT }) {
  const { navigateToPrivacyPolicy } = useClinicConfigurationContext()
  return (
    <Screen.ScrollView>
      <Screen.Title
        centered
        header={<Avatar {...NUO_AVATAR} size="size84" sx={{ marginBottom: '$px12' }} />}
        title={t('medicalChat:conversation.nuo.presentation.title')}
        subtitle={t('medicalChat:conversation.nuo.presentation.subtitle')}
      />
      <VStack gap="$px16" sx={{ padding: '$px16' }}>
        {SKILLS.map(([skill, emoji]) => (
          <HStack key={skill} gap="$px12" sx={{ alignItems: 'center' }}>
            <Avatar emoji={emoji} />
            <Text color="grey800" sx={{ flex: 1 }}>
              {t(`medicalChat:conversation.nuo.presentation.skills.${skill}`)}
            </Text>
          </HStack>
        ))}
        <VStack
          gap="$px8"
          sx={{ marginVertical: '$px8', padding: '$px16', borderRadius: '$px16', backgroundColor: 'grey50' }}
        >
          <MedicalTeamPicture size="size48" />
          <HeadingNext level="h2" size="xs" align="center">
            {t('medicalChat:conversation.nuo.presentation.doctors.title')}
          </HeadingNext>
          <Text size="size14" color="grey800" textAlign="center">
            {t('medicalChat:conversation.nuo.presentation.doctors.body')}
          </Text>
        </VStack>
      </VStack>
      <Testimonies t={t} />
      <Box sx={{ alignItems: 'center', padding: '$px24' }}>
        <A onPress={navigateToPrivacyPolicy}>{t('medicalChat:conversation.nuo.presentation.privacy')}</A>
      </Box>
    </Screen.ScrollView>
  )
}

export default function NuoPresentationScreen({ route }: ClinicScreen<'NuoPresentation'>) {
  const t = useAssistantT(route.params.localeForConversation)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="orange-to-pink-header" />
      <Screen.Nav
        title={t?.('medicalChat:conversation.nuo.presentation.title')}
        leftItem={<Screen.BackButton />}
      />
      {t ? <Presentation t={t} /> : <LoadingPage />}
    </Screen.Container>
  )
}

import { Icon, Screen, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { mapSectionSlugToIcon, mapSectionSlugToVariant } from '../../help/sectionLooks'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { useTrackHelpVisit } from '../../help/useTrackHelpVisit'
import { EyewearInfoCenter } from '../eyewear/EyewearInfoCenter'
import { EYEWEAR_SECTION } from '../eyewear/media'
import type { SectionProps } from './elements'
import { HelpSectionListContentV2 } from './HelpSectionListContentV2'
import { LogoutButton } from './LogoutButton'

interface Props extends SectionProps {
  showLogout?: boolean
}

export function HelpSectionContentV2({ helpSection, userAudienceTags, showLogout }: Props) {
  const t = useT()
  const { slug, tag, title } = helpSection
  useTrackHelpVisit('HelpSectionV2', slug, tag || slug)
  const icon = (
    <Icon
      visual={mapSectionSlugToIcon(slug)}
      variant={mapSectionSlugToVariant(slug)}
      size="size40"
      sx={{ marginBottom: '$px12' }}
    />
  )
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} rightItem={showLogout && <LogoutButton />} />
      <Screen.ScrollView>
        <Screen.Title header={icon} title={title} />
        <VStack gap="$px40" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {slug === EYEWEAR_SECTION && <EyewearInfoCenter />}
          <HelpSectionListContentV2 helpSection={helpSection} userAudienceTags={userAudienceTags} />
          <ContactUsLink
            page="help_section_contact"
            display="double-question-mark"
            initialMessage={t('app:helpSectionListContent.other.message', { title })}
            helpCenterContext={{ slugs: [slug], tag }}
          />
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

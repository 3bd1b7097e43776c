import { ScrollView, StyleSheet, View } from 'react-native'
import { Box, Icon, Text, type IconName } from '@/design-system'
import { gradientStyle } from '@/design-system/tokens/gradientStyle'
import { useLanguage } from '@/foundation/texts'
import { Image } from '@/platform/Image'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useIsCoveredToday } from '../../../policy/useMyCoverPeriod'
import { useCanOpenStore } from '../../../shopping/useStores'
import { useFrNavigation, useT } from '../../../typed'
import { useAudienceTagsQuery, useHelpSection } from '../../help/queries'
import { EYEWEAR_SECTION, filmsOf } from './media'

const WIDTH = 128
/** The title stays readable on any picture. */
const SHADE = gradientStyle('linear-gradient(#00000000, #000000b3 40%)')

/** Two stories about glasses from here, then the editors' films, side by side. */
export function EyewearInfoCenterStories() {
  const t = useT()
  const navigation = useFrNavigation()
  const canOpenStore = useCanOpenStore('glasses')
  const isCoveredToday = useIsCoveredToday()
  const { trackEvent } = useTracking()
  const { helpSection } = useHelpSection(EYEWEAR_SECTION, useLanguage())
  const { userAudienceTags } = useAudienceTagsQuery()

  const tracked = (name: string, content: string, open: () => void) => () => {
    trackEvent({ name: 'button_clicked', properties: { name, content } })
    open()
  }
  return (
    <ScrollView horizontal bounces={false} showsHorizontalScrollIndicator={false} style={styles.row}>
      <Box sx={{ flexDirection: 'row', gap: '$px8', paddingHorizontal: '$px16' }}>
        {canOpenStore && isCoveredToday && (
          <Card
            icon="Glasses"
            title={t('eyewear:help.aboutStoreStory')}
            onPress={tracked('eyewear_info_center_story', 'about_store', () =>
              navigation.navigate('EyewearJourneyStoryModal'),
            )}
          />
        )}
        <Card
          icon="Ruler"
          title={t('eyewear:help.findRightSizeStory')}
          onPress={tracked('eyewear_info_center_story', 'find_right_size', () =>
            navigation.navigate('EyewearFindRightSizeStoryModal'),
          )}
        />
        {filmsOf(helpSection, userAudienceTags).map(({ slug, title, picture }) => (
          <Card
            key={slug}
            title={title}
            picture={picture}
            onPress={tracked('eyewear_info_center_media', slug, () =>
              navigation.navigate('EyewearVideoModal', { slug }),
            )}
          />
        ))}
      </Box>
    </ScrollView>
  )
}

interface CardProps {
  title: string
  /** A story’s own sign, or the film’s picture. */
  icon?: IconName
  picture?: string
  onPress(): void
}

const Card = ({ title, icon, picture, onPress }: CardProps) => (
  <Box
    onPress={onPress}
    sx={{
      width: WIDTH,
      // With large letters they grow together.
      minHeight: WIDTH / 0.75,
      justifyContent: icon ? 'space-between' : 'flex-end',
      padding: '$px12',
      borderRadius: '$px16',
      overflow: 'hidden',
      backgroundColor: icon ? 'teal50' : 'grey800',
      pressStyle: { opacity: 0.7 },
    }}
  >
    {icon && <Icon visual={icon} variant="green-to-blue" size="size40" />}
    {picture ? (
      <>
        <Image source={picture} accessibilityLabel="" contentFit="cover" style={StyleSheet.absoluteFill} />
        <View style={[StyleSheet.absoluteFill, SHADE]} />
      </>
    ) : null}
    <Text size="size14" weight="medium" maxFontSizeMultiplier={1.3} color={icon ? 'grey900' : 'white'}>
      {title}
    </Text>
  </Box>
)

// The row runs to the edges of the screen.
const styles = StyleSheet.create({ row: { marginHorizontal: -16, flexGrow: 0 } })

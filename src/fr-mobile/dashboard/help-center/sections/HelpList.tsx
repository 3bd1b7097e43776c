import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import { Box, Button } from '@/design-system'
import { useFrNavigation, useT } from '../../../typed'
import type { HelpSection } from '../../help/content'
import { HelpContentItem } from '../../help/HelpContentItem'
import { elementsOf } from './elements'

const SHORT = 3

interface Props {
  section: HelpSection
  userAudienceTags: AudienceTags | undefined
}

/** The first rows of a section, and the way to all of them. */
export function HelpList({ section, userAudienceTags }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const elements = elementsOf(section, userAudienceTags)
  return (
    <Box>
      {elements.slice(0, SHORT).map((item, index) => (
        <HelpContentItem key={`${index}_${item.slug}`} item={item} />
      ))}
      {elements.length > SHORT && (
        <Button
          variant="secondary"
          size="sm"
          onPress={() => navigation.navigate('HelpSectionV2', { slug: section.slug })}
        >
          {t('helpCenter:helpList.seeMore')}
        </Button>
      )}
    </Box>
  )
}

import { ScrollView } from 'react-native'
import type { useSpaces } from '@/api-sdk/content/spaces'
import { baseNumber, BaseText, Box, Screen, screenHorizontalPadding } from '@/design-system'
import { SpaceIcon } from '@/features/spaces/cards/SpaceIcon'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT, type Open } from '../../../typed'
import { HealthSection } from './HealthSection'

interface Props {
  query: ReturnType<typeof useSpaces>
  open: Open
}

/** Those that the editors offer. A link still opens the others. */
export function SpacesSection({ query, open }: Props) {
  const t = useT()
  const offered = query.data?.filter(({ disabled }) => !disabled)
  if (offered?.length === 0) return null
  return (
    <HealthSection title={t('app:healthTab.spaces')}>
      {offered ? (
        <Screen.Wrapper unwrap>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={{ paddingHorizontal: screenHorizontalPadding, gap: 2 * baseNumber }}
          >
            {offered.map(({ id, slug, title, icon }) => (
              <Box key={id} onPress={open('SpaceScreen', { spaceSlug: slug })} sx={tile}>
                <SpaceIcon icon={icon} size={48} />
                <BaseText size="size14" weight="medium" align="center" numberOfLines={2}>
                  {title}
                </BaseText>
              </Box>
            ))}
          </ScrollView>
        </Screen.Wrapper>
      ) : (
        <PendingSection queries={[query]} />
      )}
    </HealthSection>
  )
}

const tile = {
  alignItems: 'center',
  gap: '$px8',
  minWidth: 104,
  maxWidth: 160,
  paddingVertical: '$px12',
  paddingHorizontal: '$px8',
  borderRadius: '$px16',
  borderWidth: 1,
  borderColor: 'grey100',
  backgroundColor: 'white',
  // The strip cuts off what lies outside it.
  outlineOffset: -2,
} as const

import { HStack, Text, TextButton } from '@/design-system'
import { useT } from '../../../typed'

interface Props {
  title: string
  seeAll?: { seeingAll: boolean; toggle(): void }
}

export function ResultHeader({ title, seeAll }: Props) {
  const t = useT()
  return (
    <HStack
      sx={{
        alignItems: 'center',
        justifyContent: 'space-between',
        paddingTop: '$px24',
        paddingBottom: '$px8',
      }}
    >
      <Text
        role="heading"
        aria-level={2}
        size="size14"
        weight="medium"
        color="grey600"
        sx={{ flexShrink: 1 }}
      >
        {title}
      </Text>
      {seeAll && (
        <TextButton hitSlop={12} aria-expanded={seeAll.seeingAll} onPress={seeAll.toggle}>
          {t(seeAll.seeingAll ? 'app:doctorSearchResultsSeeLess' : 'app:doctorSearchResultsSeeAll')}
        </TextButton>
      )}
    </HStack>
  )
}

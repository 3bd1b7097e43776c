import type { ReactNode } from 'react'
import { Box, Divider, Heading, HStack, Icon, Text, VStack, type IconName } from '@/design-system'
import { Card, Tag, type FrameProps } from '@/design-system/web'
import { useT } from './useT'

export interface CoverageCardSubsection {
  title?: string
  specialties: string[]
  details: { iconName: IconName; text: string }[]
  howItWorksDetails?: ReactNode
  hideHowItWorksTitle?: boolean
}

export interface CoverageCardContent {
  iconName: IconName
  /** Also what the card is known by in a list. */
  title: string
  subsections: CoverageCardSubsection[]
}

export const Tags = ({ names }: { names: string[] }) => (
  <HStack gap="$px8" sx={{ flexWrap: 'wrap' }}>
    {names.map((name) => (
      <Tag key={name} color="grey">
        {name}
      </Tag>
    ))}
  </HStack>
)

function Subsection({
  title,
  specialties,
  details,
  howItWorksDetails,
  hideHowItWorksTitle,
}: CoverageCardSubsection) {
  const t = useT()
  return (
    <VStack gap="$px16">
      {title ? <Text weight="medium">{title}</Text> : null}
      {specialties.length > 0 && <Tags names={specialties} />}
      {details.length > 0 && (
        <VStack gap="$px8">
          {details.map(({ iconName, text }) => (
            <HStack key={text} gap="$px12">
              <Icon visual={iconName} variant="grey700" />
              <Text sx={{ flex: 1 }}>{text}</Text>
            </HStack>
          ))}
        </VStack>
      )}
      {howItWorksDetails ? (
        <VStack gap="$px4">
          {!hideHowItWorksTitle && (
            <Text role="heading" aria-level={5} weight="medium">
              {t('esShared:how_it_works')}
            </Text>
          )}
          {typeof howItWorksDetails === 'string' ? <Text>{howItWorksDetails}</Text> : howItWorksDetails}
        </VStack>
      ) : null}
    </VStack>
  )
}

interface Props extends Pick<FrameProps, 'height' | 'width' | 'padding'> {
  content: CoverageCardContent
}

export const CoverageContentCard = ({ content, padding = 4, ...size }: Props) => (
  <Card {...size} padding={padding} gap={4}>
    <VStack gap="$px8">
      <Icon visual={content.iconName} size="size32" variant="action500" />
      <Heading variant="sm" aria-level={4} marginBottom={0}>
        {content.title}
      </Heading>
    </VStack>
    {content.subsections.map((subsection, index) => (
      <Box key={index} sx={{ gap: '$px16' }}>
        {index > 0 && <Divider />}
        <Subsection {...subsection} />
      </Box>
    ))}
  </Card>
)

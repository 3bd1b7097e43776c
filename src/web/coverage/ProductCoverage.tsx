import type { ReactNode } from 'react'
import { Heading, Icon, Strong, Text, VStack } from '@/design-system'
import { useResponsiveBreakpoints } from '@/design-system/web'
import { CoverageCardsSection } from './CoverageCardsSection'
import { useDravoCoverageContent } from './useDravoCoverageContent'
import { useT } from './useT'
import { useTirvelaCoverageContent, type TirvelaOptions } from './useTirvelaCoverageContent'

interface CoverageProps {
  /** For a page that has its own. */
  removeTitles?: boolean
}

function Titles({ subtitle }: { subtitle: ReactNode }) {
  const t = useT()
  return (
    <VStack gap="$px8">
      <Text size="size14" weight="medium" color="action500" sx={{ textTransform: 'uppercase' }}>
        {t('esShared:coverage.coverage_title')}
      </Text>
      <Heading variant="xl" marginBottom={0}>
        {subtitle}
      </Heading>
    </VStack>
  )
}

function Promises() {
  const t = useT()
  const isMobile = useResponsiveBreakpoints().md
  const promises = [
    { icon: 'Piggy', text: t('esShared:coverage.noCopay') },
    { icon: 'Time', text: t('esShared:coverage.noWait') },
    { icon: 'DocumentHeart', text: t('esShared:coverage.noQuestions') },
  ] as const
  return (
    <VStack gap="$px24" sx={{ flexDirection: isMobile ? 'column' : 'row', justifyContent: 'center' }}>
      {promises.map(({ icon, text }) => (
        <VStack key={icon} gap="$px8" sx={{ flex: isMobile ? undefined : 1, alignItems: 'center' }}>
          <Icon visual={icon} size="size32" variant="grey700" />
          <Text color="grey700" textAlign="center">
            {text}
          </Text>
        </VStack>
      ))}
    </VStack>
  )
}

export function DravoDetailsCoverage({ removeTitles }: CoverageProps) {
  const t = useT()
  return (
    <VStack gap="$px32">
      {!removeTitles && (
        <Titles subtitle={t.rich('esShared:coverage.dravo_coverage_subtitle', { strong: Strong })} />
      )}
      <CoverageCardsSection coveredCards={useDravoCoverageContent()} />
    </VStack>
  )
}

export function TirvelaDetailsCoverage({ removeTitles, ...options }: CoverageProps & TirvelaOptions) {
  const t = useT()
  const [coveredCards, notCoveredCards] = useTirvelaCoverageContent(options)
  return (
    <VStack gap="$px32">
      {!removeTitles && (
        <Titles subtitle={t.rich('esShared:coverage.tirvela_coverage_subtitle', { strong: Strong })} />
      )}
      <CoverageCardsSection {...{ coveredCards, notCoveredCards }} footer={<Promises />} />
    </VStack>
  )
}

export const ProductCoverage = { Dravo: DravoDetailsCoverage, Tirvela: TirvelaDetailsCoverage }

import { Accordion, ParagraphNext, VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { usePolicyBanner } from '../../../../policy/usePolicyBanner'
import { useT } from '../../../../typed'

const TEXTS = 'eyewear:unsupportedCases'
const SECTIONS = {
  section1: ['text1', 'text2'],
  section2: ['text1', 'text2'],
  section3: ['text1', 'text2'],
  section4: ['text1'],
  section5: ['text1', 'text2', 'text3'],
} as const
type Section = keyof typeof SECTIONS

/** What needs an optician in a shop. */
export default function EyewearUnsupportedCasesScreen() {
  const t = useT()
  return (
    <ScreenContainer title={t(`${TEXTS}.title`)} navProps={{ banner: usePolicyBanner() }}>
      <VStack gap="$px12">
        <ParagraphNext>{t(`${TEXTS}.section0_text`)}</ParagraphNext>
        {(Object.keys(SECTIONS) as Section[]).map((section) => (
          <ExpandableTextsSection
            key={section}
            title={t(`${TEXTS}.${section}_title`)}
            texts={SECTIONS[section].map((text) => t.fromServer(`${TEXTS}.${section}_${text}`) ?? '')}
            // What can be done about it all.
            expandOnInit={section === 'section5'}
          />
        ))}
      </VStack>
    </ScreenContainer>
  )
}

interface Props {
  title: string
  texts: readonly string[]
  expandOnInit: boolean
}

function ExpandableTextsSection({ title, texts, expandOnInit }: Props) {
  const { trackEvent } = useTracking()
  return (
    <Accordion
      title={title}
      isOpen={expandOnInit}
      onToggle={(isOpen) => {
        if (isOpen)
          trackEvent({
            name: 'button_clicked',
            properties: { name: 'eyewear_expand_section', content: title },
          })
      }}
    >
      <VStack gap="$px8" sx={{ paddingTop: '$px12' }}>
        {texts.map((text) => (
          <ParagraphNext key={text}>{text}</ParagraphNext>
        ))}
      </VStack>
    </Accordion>
  )
}

import type { PrevoyanceGuarantee, PrevoyanceGuaranteeGroup } from '@/api-sdk/fr/records/prevoyance'
import { Accordion, HighlightNext, ListNext, Text, VStack, type TextProps } from '@/design-system'
import { convertRichTextToReactComponent, tagToComponentMap } from '@/foundation/texts'
import { useT } from '../../../typed'

interface Props {
  info: string[]
  renderedGuarantees: PrevoyanceGuaranteeGroup[]
}

const byName = (a: PrevoyanceGuarantee, b: PrevoyanceGuarantee) =>
  Number(a.name > b.name) - Number(a.name < b.name)

export function PrevoyanceGuarantees({ info, renderedGuarantees }: Props) {
  const t = useT()
  return (
    <VStack gap="$px12" sx={{ paddingTop: '$px24' }}>
      <ListNext>
        {info.map((line) => (
          <ListNext.Item key={line}>{line}</ListNext.Item>
        ))}
      </ListNext>
      {renderedGuarantees.map(({ id, title, subTitle, guarantees }) => (
        <Accordion key={id} title={title}>
          <VStack gap="$px16">
            <SanitizedText size="size14" color="grey700">
              {subTitle}
            </SanitizedText>
            {[...guarantees].sort(byName).map((guarantee) => (
              <Guarantee key={guarantee.id} {...guarantee} />
            ))}
          </VStack>
        </Accordion>
      ))}
      <Text size="size14" color="grey700">
        {t('coverageTable:prevoyanceCoverageTable.footer')}
      </Text>
    </VStack>
  )
}

function Guarantee({ title, subTitle, claim, subClaim, description }: PrevoyanceGuarantee) {
  return (
    <VStack gap="$px4">
      <SanitizedText weight="medium">{title}</SanitizedText>
      <SanitizedText color="grey700">{subTitle}</SanitizedText>
      <SanitizedText highlighted>{claim}</SanitizedText>
      <SanitizedText>{subClaim}</SanitizedText>
      <SanitizedText size="size12" color="grey700">
        {description}
      </SanitizedText>
    </VStack>
  )
}

interface LineProps extends Omit<TextProps, 'children'> {
  children?: string | null
  highlighted?: boolean
}

/** A line of the plan, or nothing. Only its first line break goes: the later ones are meant. */
function SanitizedText({ children, highlighted, ...look }: LineProps) {
  if (!children) return null
  const text = convertRichTextToReactComponent(
    children.replace('\n', '').replace('\r', ''),
    tagToComponentMap,
  )
  return <Text {...look}>{highlighted ? <HighlightNext>{text}</HighlightNext> : text}</Text>
}

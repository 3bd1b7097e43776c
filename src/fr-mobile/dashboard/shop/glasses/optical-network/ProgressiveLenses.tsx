import { Heading, Icon, ParagraphNext, Table, Tag, Text, VStack } from '@/design-system'
import { useT } from '../../../../typed'

const TEXTS = 'eyewear:opticalNetwork.progressiveLenses'
const PRICES = [
  { lowAmount: 300, highAmount: 350 },
  { lowAmount: 440, highAmount: 540 },
]

/** The two offers for progressive lenses, side by side. */
export function ProgressiveLenses() {
  const t = useT()
  const included = <Icon visual="Check" color="positive700" aria-label={t(`${TEXTS}.table.included`)} />
  return (
    <VStack gap="$px16">
      <Heading variant="sm" marginBottom={0}>
        {t(`${TEXTS}.title`)}
      </Heading>
      <ParagraphNext>{t(`${TEXTS}.paragraph`)}</ParagraphNext>
      <Table aria-label={t(`${TEXTS}.title`)} colGap="$px8" cellVerticalPadding="$px16" noOuterBorder>
        <Table.Head>
          <Table.Row>
            <Table.Cell>{''}</Table.Cell>
            <Table.Cell textAlign="center">
              <Tag color="positive">{t(`${TEXTS}.table.header.essential`)}</Tag>
            </Table.Cell>
            <Table.Cell textAlign="center">
              <Tag color="blue" highContrast>
                {t(`${TEXTS}.table.header.premium`)}
              </Tag>
            </Table.Cell>
          </Table.Row>
        </Table.Head>
        <Table.Body>
          <Table.Row>
            <Table.Cell head>
              <Label text={t(`${TEXTS}.table.price.label`)} />
              <Text size="size12" color="grey700">
                {t(`${TEXTS}.table.price.subtitle`)}
              </Text>
            </Table.Cell>
            {PRICES.map((range) => (
              <Table.Cell key={range.lowAmount} textAlign="center">
                {t(`${TEXTS}.table.price.range`, range)}
              </Table.Cell>
            ))}
          </Table.Row>
          {(['uvProtection', 'blueLightFilter'] as const).map((feature) => (
            <Table.Row key={feature}>
              <Table.Cell head>
                <Label text={t(`${TEXTS}.table.${feature}.label`)} />
              </Table.Cell>
              <Table.Cell textAlign="center">{included}</Table.Cell>
              <Table.Cell textAlign="center">{included}</Table.Cell>
            </Table.Row>
          ))}
          <Table.Row>
            <Table.Cell head>
              <Label text={t(`${TEXTS}.table.other.label`)} />
            </Table.Cell>
            <Table.Cell textAlign="center">–</Table.Cell>
            <Table.Cell textAlign="center">{t(`${TEXTS}.table.other.premium`)}</Table.Cell>
          </Table.Row>
        </Table.Body>
      </Table>
    </VStack>
  )
}

const Label = ({ text }: { text: string }) => (
  <Text size="size14" color="grey700">
    {text}
  </Text>
)

import { Path, Svg } from '@/platform/Svg'
import { BaseText, Box, HStack, Screen, VStack, type Sx } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../typed'

const sheet: Sx = {
  marginHorizontal: '$px16',
  marginBottom: '$px24',
  padding: '$px16',
  borderWidth: 4,
  borderColor: 'grey100',
  borderRadius: '$px20',
}

/** A model quote, with all that a quote must carry. */
export default function QuoteRequiredFormatScreen() {
  const t = useT()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          title={t.rich('frShared:quoteRequiredFormatScreen.title')}
          subtitle={t.rich('frShared:quoteRequiredFormatScreen.subtitle')}
        />
        <VStack gap="$px16" sx={sheet}>
          <BaseText role="heading" aria-level={2} size="size18" weight="medium">
            {t('frShared:quoteRequiredFormatScreen.template.title')}
          </BaseText>
          <TemplateInformation />
          <Item name="actType" />
          <TemplateActsArray />
          <TemplateSignature />
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

function Item({
  name,
}: {
  name: 'doctorName' | 'adeliNumber' | 'beneficiaryName' | 'quoteDate' | 'actType'
}) {
  const t = useT()
  return (
    <BaseText size="size14">
      <BaseText weight="medium" color="action500">
        {t(`frShared:quoteRequiredFormatScreen.template.${name}.title`)}
      </BaseText>{' '}
      {t(`frShared:quoteRequiredFormatScreen.template.${name}.value`)}
    </BaseText>
  )
}

function TemplateInformation() {
  const t = useT()
  return (
    <VStack gap="$px4">
      <Item name="doctorName" />
      <Item name="adeliNumber" />
      <Item name="beneficiaryName" />
      <BaseText size="size14" color="action500">
        {t('frShared:quoteRequiredFormatScreen.template.beneficiaryName.description')}
      </BaseText>
      <Item name="quoteDate" />
    </VStack>
  )
}

const ACTS = [
  { name: 'scaling', tooth: '–', price: 2892, base: 2892 },
  { name: 'filling', tooth: '36', price: 5000, base: 5000 },
  { name: 'crown', tooth: '26', price: 50000, base: 12000 },
] as const
const COLUMNS = [
  { name: 'tooth', flex: 2, align: 'left' },
  { name: 'act', flex: 4, align: 'left' },
  { name: 'price', flex: 3.5, align: 'right' },
  { name: 'base', flex: 3.5, align: 'right' },
] as const

function TemplateActsArray() {
  const t = useT()
  const euros = (cents: number) => formatCentsAmountWithCurrency(cents, 2)
  const total = (column: 'price' | 'base') => euros(ACTS.reduce((sum, act) => sum + act[column], 0))
  const rows = [
    COLUMNS.map(({ name }) => t(`frShared:quoteRequiredFormatScreen.template.acts.${name}`)),
    ...ACTS.map(({ name, tooth, price, base }) => [
      tooth,
      t(`frShared:quoteRequiredFormatScreen.template.acts.${name}`),
      euros(price),
      euros(base),
    ]),
    ['', t('frShared:quoteRequiredFormatScreen.template.acts.total'), total('price'), total('base')],
  ]
  return (
    <Box role="table">
      {rows.map((cells, row) => (
        <HStack
          key={row}
          role="row"
          sx={{ paddingVertical: '$px8', borderTopWidth: row ? 1 : 0, borderColor: 'grey200' }}
        >
          {COLUMNS.map(({ name, flex, align }, column) => (
            <BaseText
              key={name}
              role={row ? 'cell' : 'columnheader'}
              size="size14"
              align={align}
              color={row ? undefined : 'action500'}
              weight={row === 0 || row === rows.length - 1 ? 'medium' : undefined}
              style={{ flex, fontVariant: ['tabular-nums'] }}
            >
              {cells[column]}
            </BaseText>
          ))}
        </HStack>
      ))}
    </Box>
  )
}

const SCRIBBLE = `M0.88 80.24C30 60 80 4 105 6C130 8 70 170 45 172C20 174 60 90 120 70C150 60 125 130 145 128
  C165 126 180 62 195 64C210 66 190 130 210 126C230 122 250 50 266 54C282 58 255 128 278 124
  C300 120 370 30 350 24C330 18 270 150 150 152C250 140 380 140 453.96 165.43`

function TemplateSignature() {
  const t = useT()
  return (
    <HStack gap="$px16" sx={{ marginTop: '$px8', alignItems: 'center' }}>
      <Svg aria-hidden width={114} height={45} viewBox="0 0 455 181" fill="none">
        <Path d={SCRIBBLE} stroke="#595454" strokeWidth={3} strokeLinecap="round" />
      </Svg>
      <BaseText size="size14" weight="medium" color="action500" sx={{ flex: 1 }}>
        {t('frShared:quoteRequiredFormatScreen.template.signature')}
      </BaseText>
    </HStack>
  )
}

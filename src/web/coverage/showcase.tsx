/*
 * A page of examples for the coverage components: both products in full, Tirvela's details with
 * several options switched on, and the two product cards side by side. The buttons at the top
 * change the locale, so that the same examples can be read in Spanish and in English.
 */
import { HStack } from '@/design-system'
import { Example } from '@/design-system/showcase/Example'
import { Button, Col, Row } from '@/design-system/web'
import { changeLocale } from '@/foundation/texts'
import { ProductCoverage, TirvelaDetailsCoverage } from './ProductCoverage'
import { ProductDetailsCard } from './productCards'

/**
 * The example buttons need a handler, but pressing them should have no effect.
 */
const onClick = () => {}

/**
 * The two product cards differ on purpose: Dravo gets no label and shows the fallback text, while
 * Tirvela brings its own label and a second button.
 */
export default function WebCoverageShowcase() {
  return (
    <>
      <HStack gap="$px8">
        {Object.entries({ 'es-ES': 'Español', 'en-ES': 'English' }).map(([locale, name]) => (
          <Button key={locale} size="sm" variant="secondary" onClick={() => void changeLocale(locale)}>
            {name}
          </Button>
        ))}
      </HStack>
      <ProductCoverage.Tirvela />
      <ProductCoverage.Dravo />
      <Example title="Without titles, and with all optional cards">
        <TirvelaDetailsCoverage
          removeTitles
          shouldDisplayOpticsCoverage
          shouldDisplayPecCoverage
          opticsCovered
          physioNutritionCovered
          premiumReimbursementsCovered
        />
      </Example>
      <Example title="Products">
        <Row style={{ rowGap: 16 }}>
          <Col size={{ xs: 12, md: 6 }}>
            <ProductDetailsCard.Dravo priceLabel="€9 a month" cta={{ onClick }} />
          </Col>
          <Col size={{ xs: 12, md: 6 }}>
            <ProductDetailsCard.Tirvela
              priceLabel="€45 a month"
              cta={{ label: 'Sign up', onClick }}
              secondaryCta={{ label: 'Compare', onClick }}
            />
          </Col>
        </Row>
      </Example>
    </>
  )
}

import { Box } from '../box/Box'
import { Example } from '../showcase/Example'
import { BaseText } from '../typography/BaseText'
import { Card, CardCover } from './Card'
import { DocumentUpload } from './DocumentUpload'

const onPress = () => {}

export default function CardShowcase() {
  return (
    <>
      <Example title="Card">
        <Card>
          <BaseText>Only to read</BaseText>
        </Card>
        <Card onPress={onPress} useHaptics>
          {({ pressed }) => <BaseText>{pressed ? 'Pressed' : 'Press me'}</BaseText>}
        </Card>
        <Card onPress={onPress} selected>
          <BaseText>Selected</BaseText>
        </Card>
        <Card onPress={onPress} disabled>
          <BaseText color="grey400">Disabled</BaseText>
        </Card>
        <Card backgroundColor="warning50" shadow="none">
          <BaseText>Tinted, without a shadow</BaseText>
        </Card>
        <Card edgeToEdge shadow="xl">
          <Box sx={{ height: 48, borderRadius: 13, backgroundColor: 'action100' }} />
        </Card>
      </Example>
      <Example title="Card, dark" dark>
        <Card onPress={onPress} selected>
          <BaseText>Selected</BaseText>
        </Card>
      </Example>
      <Example title="CardCover">
        <Card>
          <CardCover>
            <Box sx={{ height: 72, backgroundColor: 'positive300' }} />
          </CardCover>
          <BaseText weight="medium" sx={{ marginTop: '$px16' }}>
            Sleep better in two weeks
          </BaseText>
        </Card>
      </Example>
      <Example title="DocumentUpload">
        <DocumentUpload title="Add the prescription" subtitle="A photo or a PDF" onPress={onPress} />
        <DocumentUpload
          title="Prescription"
          subtitle="Replace"
          imageURL="prescription.pdf"
          onPress={onPress}
        />
        <DocumentUpload title="Sent" icon="Check" disabled onPress={onPress} />
      </Example>
    </>
  )
}

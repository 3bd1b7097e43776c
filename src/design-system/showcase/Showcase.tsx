import { createElement, lazy, Suspense, type ReactNode } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context'
import { Box } from '../box/Box'
import { VStack } from '../box/stacks'
import { lookUp } from '../pictures/lookUp'
import { OndrelConfigProvider } from '../theme/OndrelConfigProvider'
import { colors } from '../tokens/colors'
import { minimumTouchSize, screenHorizontalPadding } from '../tokens/sizes'
import { BaseText } from '../typography/BaseText'
import { capitalize } from '../typography/capitalize'
import { sections } from './sections'
import { useSection } from './useSection'
import { webSections } from './webSections'

const drawn = (list: typeof sections) =>
  new Map(Object.entries(list).map(([name, load]) => [name, createElement(lazy(load))]))
const appPages = drawn(sections)
const webPages = drawn(webSections)

function Link({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Box
      onPress={onPress}
      sx={{ minHeight: minimumTouchSize, justifyContent: 'center', pressStyle: { opacity: 0.6 } }}
    >
      <BaseText weight="medium" color="action500">
        {label}
      </BaseText>
    </Box>
  )
}

function Title({ children }: { children: string }) {
  return (
    <BaseText role="heading" aria-level={1} size="size24" weight="medium" sx={{ marginBottom: '$px16' }}>
      {children}
    </BaseText>
  )
}

const SIDE_BY_SIDE = 768

/** What the app draws, what web pages draw, or one beside the other. */
function Page({ app, web }: { app?: ReactNode; web?: ReactNode }) {
  const isWide = useWindowDimensions().width >= SIDE_BY_SIDE
  if (!app || !web) return <VStack gap="$px32">{app ?? web}</VStack>
  const flavours = { App: app, 'Web page': web }
  return (
    <Box sx={{ flexDirection: isWide ? 'row' : 'column', gap: '$px32' }}>
      {Object.entries(flavours).map(([name, content]) => (
        <VStack key={name} gap="$px32" sx={isWide ? { flex: 1, minWidth: 0 } : undefined}>
          <BaseText role="heading" aria-level={2} size="size18" weight="medium">
            {name}
          </BaseText>
          {content}
        </VStack>
      ))}
    </Box>
  )
}

interface ShowcaseProps {
  /** Sections from outside the design system, by their names. */
  more?: Record<string, ReactNode>
}

/** Every component in every state. Without a known section it lists them. */
export default function Showcase({ more = {} }: ShowcaseProps) {
  const [name, open] = useSection()
  const app = appPages.get(name) ?? lookUp(more, name)
  const web = webPages.get(name)
  return (
    <OndrelConfigProvider>
      <SafeAreaProvider>
        <SafeAreaView role="main" style={{ flex: 1, backgroundColor: colors.white }}>
          <ScrollView
            key={name}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ padding: screenHorizontalPadding }}
          >
            {app || web ? (
              <>
                <Link label="All sections" onPress={() => open('')} />
                <Title>{capitalize(name)}</Title>
                <Suspense>
                  <View testID="showcase-section">
                    <Page app={app} web={web} />
                  </View>
                </Suspense>
              </>
            ) : (
              <>
                <Title>Ondrel</Title>
                {[...new Set([...appPages.keys(), ...webPages.keys(), ...Object.keys(more)])].map((key) => (
                  <Link key={key} label={capitalize(key)} onPress={() => open(key)} />
                ))}
              </>
            )}
          </ScrollView>
        </SafeAreaView>
      </SafeAreaProvider>
    </OndrelConfigProvider>
  )
}

import { createElement, lazy, Suspense, useState, type ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context'
import { Box } from '../box/Box'
import { VStack } from '../box/stacks'
import { OndrelConfigProvider } from '../theme/OndrelConfigProvider'
import { colors } from '../tokens/colors'
import { minimumTouchSize, screenHorizontalPadding } from '../tokens/sizes'
import { BaseText } from '../typography/BaseText'
import { capitalize } from '../typography/capitalize'
import { sections } from './sections'

const pages = new Map(Object.entries(sections).map(([name, load]) => [name, createElement(lazy(load))]))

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

interface ShowcaseProps {
  section?: string
  /** A country's own sections, by their names. */
  more?: Record<string, ReactNode>
}

/** Every component in every state. Without a known `section` it lists them. */
export default function Showcase({ section = '', more = {} }: ShowcaseProps) {
  const [name, setName] = useState(section)
  const page = pages.get(name) ?? more[name]
  return (
    <OndrelConfigProvider>
      <SafeAreaProvider>
        <SafeAreaView role="main" style={{ flex: 1, backgroundColor: colors.white }}>
          <ScrollView
            key={name}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ padding: screenHorizontalPadding }}
          >
            {page ? (
              <>
                <Link label="All sections" onPress={() => setName('')} />
                <Title>{capitalize(name)}</Title>
                <Suspense>
                  <VStack gap="$px32" testID="showcase-section">
                    {page}
                  </VStack>
                </Suspense>
              </>
            ) : (
              <>
                <Title>Ondrel</Title>
                {[...pages.keys(), ...Object.keys(more)].map((key) => (
                  <Link key={key} label={capitalize(key)} onPress={() => setName(key)} />
                ))}
              </>
            )}
          </ScrollView>
        </SafeAreaView>
      </SafeAreaProvider>
    </OndrelConfigProvider>
  )
}

import { useQueryClient, type Query } from '@tanstack/react-query'
import { useState, type ReactNode } from 'react'
import { QueriesReadContext } from '@/api-sdk/core/cache/queries'
import { PageNoticeContext } from '@/design-system'
import { ErrorBoundary } from '../app/ErrorBoundary'
import { CrashScreen } from './CrashScreen'
import { OutdatedNotice } from './OutdatedNotice'

const notice = <OutdatedNotice />

/** Keeps a crash to one screen. Its retry asks again for what that screen read: the same answer would crash it again. */
export function ScreenBoundary({ children }: { children: ReactNode }) {
  const cache = useQueryClient()
  const [queriesRead] = useState(() => new Set<string>())

  async function dropAnswers() {
    const predicate = ({ queryHash }: Query) => queriesRead.has(queryHash)
    await cache.resetQueries({ predicate, type: 'inactive' })
    // Other screens are showing these, so they stay until the new answer is there.
    await cache.refetchQueries({ predicate, type: 'active' })
  }

  return (
    <ErrorBoundary fallback={(retry) => <CrashScreen onRetry={() => dropAnswers().then(retry)} />}>
      <QueriesReadContext value={queriesRead}>
        <PageNoticeContext value={notice}>{children}</PageNoticeContext>
      </QueriesReadContext>
    </ErrorBoundary>
  )
}

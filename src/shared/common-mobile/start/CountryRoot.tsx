import { Fragment } from 'react'
import { OndrelConfigProvider, ToastContainer } from '@/design-system'
import { MobileApiSdkProvider } from '../api/MobileApiSdkProvider'
import { ConfigProvider } from '../config/ConfigProvider'
import { CutShortMessage } from '../contact-form/CutShortMessage'
import { DatadogProvider } from '../monitoring/DatadogProvider'
import { SentryProvider } from '../monitoring/SentryProvider'
import { AppNavigation } from '../navigation/AppNavigation'
import { LeftoverCopies } from '../papers/sending/LeftoverCopies'
import { LoginContextProvider } from '../session/LoginContext'
import { StoreProvider } from '../store/StoreProvider'
import { useLogoutFromIntercomAtSignOut } from '../support-chat/intercomUser'
import { RootTrackingProvider } from '../tracking/RootTrackingProvider'
import { TrackingNativeClientProvider } from '../tracking/TrackingNativeClientProvider'
import { CountryAppContext, type CountryApp } from '../app/CountryApp'

/** The providers of every country app. Each reads what those outside it provide. */
export function CountryRoot({ app }: { app: CountryApp }) {
  const { Provider = Fragment } = app
  useLogoutFromIntercomAtSignOut(app)
  return (
    <CountryAppContext value={app}>
      <StoreProvider definition={app.store}>
        <OndrelConfigProvider>
          <ConfigProvider>
            <DatadogProvider>
              <MobileApiSdkProvider cacheVersions={app.cacheVersions}>
                <SentryProvider>
                  <TrackingNativeClientProvider>
                    <LoginContextProvider>
                      <RootTrackingProvider>
                        <Provider>
                          <AppNavigation />
                          <LeftoverCopies />
                          <CutShortMessage />
                          <ToastContainer />
                        </Provider>
                      </RootTrackingProvider>
                    </LoginContextProvider>
                  </TrackingNativeClientProvider>
                </SentryProvider>
              </MobileApiSdkProvider>
            </DatadogProvider>
          </ConfigProvider>
        </OndrelConfigProvider>
      </StoreProvider>
    </CountryAppContext>
  )
}

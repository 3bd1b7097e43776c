export const KivoFrApps = {
  KivoInsurance: 'kivo_insurance',
} as const
export type KivoFrApps = (typeof KivoFrApps)[keyof typeof KivoFrApps]

export const KivoBeApps = {
  BeMobile: 'be_mobile',
} as const
export type KivoBeApps = (typeof KivoBeApps)[keyof typeof KivoBeApps]

export const KivoEsApps = {
  EsMobile: 'es_mobile',
} as const
export type KivoEsApps = (typeof KivoEsApps)[keyof typeof KivoEsApps]

export const KivoCaApps = {
  CaMobile: 'ca_mobile',
} as const
export type KivoCaApps = (typeof KivoCaApps)[keyof typeof KivoCaApps]

/** How the server names an app. */
export type AppId = KivoFrApps | KivoBeApps | KivoEsApps | KivoCaApps

export const UploadPlatformType = {
  Web: 'web',
  Android: 'android',
  Ios: 'ios',
} as const
export type UploadPlatformType = (typeof UploadPlatformType)[keyof typeof UploadPlatformType]

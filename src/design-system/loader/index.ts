export * from './Loader'
export * from './LottieView'

export * from './addresses';
export * from './equipLabels';
export * from './orders';
export * from './platform';
export * from './rectangles';
export * from './toasts';

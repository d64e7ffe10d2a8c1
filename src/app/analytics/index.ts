export { AnalyticsMiddleware } from './middleware';

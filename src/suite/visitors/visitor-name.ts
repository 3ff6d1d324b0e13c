import { formatName } from '@/utils/names';
import type { Visit, VisitRequest } from './types';

export const getVisitorName = ({ visitorName, visitorSurname }: Visit | VisitRequest) =>
  formatName(visitorName, visitorSurname).trim();

import './analytics/registration';
import './dates/registration';
import './device/registration';
import './errorMonitoring/registration';
import './tools/registration';

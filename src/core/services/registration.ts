import './dates/registration';

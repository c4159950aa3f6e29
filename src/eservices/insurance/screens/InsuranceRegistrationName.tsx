import { RegistrationStep } from '@/eservices/insurance/components/RegistrationStep';

const InsuranceRegistrationName = () => <RegistrationStep statusCount={1} />;

export default InsuranceRegistrationName;

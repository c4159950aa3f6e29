import { RegistrationStep } from '@/eservices/insurance/components/RegistrationStep';

const InsuranceRegistrationBeneficiary = () => <RegistrationStep statusCount={3} />;

export default InsuranceRegistrationBeneficiary;
